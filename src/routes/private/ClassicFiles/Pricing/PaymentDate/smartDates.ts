/*
 * Holds the choices, the starting value and the amount check for smart dates.
 */
import type {SmartDate} from '@/controllers/ClassicFiles/paymentRules';

export const UNITS: Readonly<Record<string, string>> = {day: 'day(s)', week: 'week(s)', month: 'month(s)'};

export const RELATIONS: Readonly<Record<SmartDate['relevance'], string>> = {
  before: 'before project date',
  after: 'after project date',
  after_invoice: 'after invoice sent',
};

export const FIRST_SMART_DATE: SmartDate = {amount: '1', unitType: 'week', relevance: 'before'};

/**
 * Accepts digits only, with a value above zero: "12" and "007" pass, while "", "0", "-1" and "1.5"
 * fail.
 */
export const isCount = (text: string) => /^\d+$/.test(text) && Number(text) > 0;
