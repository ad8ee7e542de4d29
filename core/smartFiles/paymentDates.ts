/*
 * Turns the due date of a payment, or the rule that will determine it, into a short text. The main
 * function tries its cases from top to bottom and returns the first that fits, so their order is
 * part of the behavior. Dates go through one shared format, and relative dates are put together
 * from a period, a unit and a relation.
 */
import {DateCalcType, SmartDatePeriodRelation} from '@/constants/BlockEnums';
import {formatDate} from '../date/formatDate';
import type {DateLike} from '../date/parseDate';
import {pluralize} from '../pluralize';

interface SmartDate {
  smart_date_period?: number;
  smart_date_period_type?: string;
  smart_date_period_relation?: string;
}

export interface PaymentContent extends SmartDate {
  date_calc_type?: string;
}

export interface PaymentVariable {
  due_date?: DateLike | null;
  /** The date is still to be decided. */
  is_tbd?: boolean;
  milestone_title?: string | null;
}

interface PaymentDate {
  date?: DateLike | null;
  paymentVariable?: PaymentVariable | null;
  paymentContent?: PaymentContent | null;
  isRecurring?: boolean;
  isTemplate?: boolean;
}

const relations: Record<string, string> = {
  [SmartDatePeriodRelation.BeforeProject]: 'before project',
  [SmartDatePeriodRelation.AfterProject]: 'after project',
  [SmartDatePeriodRelation.AfterSent]: 'after invoice',
};

export const smartDatePeriodRelationDisplayValue = (relation = '') => relations[relation] ?? '';

/** "3 days after project (TBD)" */
export function getSmartDateDisplayValue(date: SmartDate) {
  // These defaults replace undefined, but not null.
  const {smart_date_period: period = 0, smart_date_period_type: unit = '', smart_date_period_relation: relation} = date;
  return `${period} ${pluralize(unit, period)} ${smartDatePeriodRelationDisplayValue(relation)} (TBD)`;
}

const printDay = (date: DateLike) => formatDate(date, 'MM D YYYY');

export function getPaymentDateDisplayValue(payment: PaymentDate): string | undefined {
  const {date, paymentVariable, paymentContent, isRecurring, isTemplate} = payment;
  const rule = paymentContent?.date_calc_type;
  const isUndecided = Boolean(paymentVariable?.is_tbd);

  if (isRecurring && isTemplate && isUndecided) return 'TBD';
  // This comes before the date check, so a milestone shows its title even if it also has a due
  // date. An empty title becomes "Milestone" too.
  if (rule === DateCalcType.Milestone) return paymentVariable?.milestone_title || 'Milestone';
  // An undecided date is printed only under the Fixed rule. Under other rules it falls through to
  // the texts below.
  if (date && (!isUndecided || rule === DateCalcType.Fixed)) return printDay(date);
  if (rule === DateCalcType.DateSent) return printDay(new Date());
  if (rule === DateCalcType.MidWay) return 'Midway (TBD)';
  if (rule === DateCalcType.ProjectDate) return 'Project date (TBD)';
  // Without a known rule or a usable date the result is undefined, so callers need their own
  // fallback.
  return rule === DateCalcType.SmartDate ? getSmartDateDisplayValue(paymentContent ?? {}) : undefined;
}
