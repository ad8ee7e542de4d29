import {PAYMENT_DATES} from '@/constants/AppConstants/PAYMENT_DATES';
import type {NonRealmDateCalcInfo} from '@/model/entities/NonRealmDateCalcInfo';

export interface SmartDate {
  amount: number | string;
  unitType: string;
  relevance: 'before' | 'after' | 'after_invoice';
}

export interface DueDateChoice {
  dueDateType: string;
  /** The day of a custom date, "YYYY-MM-DD", or a smart date. */
  date?: string | SmartDate;
  /** The project has no date yet. */
  isTbd?: boolean;
}

/** The server expects a fixed amount in the same format as a calculated one. */
export const amountRule = (value: string | number) => ({
  calc_operator_type: null,
  calc_operator_type_cd: null,
  calc_type: 'absolute',
  calc_type_cd: 0,
  date_unit_type: null,
  date_unit_type_cd: null,
  is_tbd: false,
  related_value_type: 'none',
  related_value_type_cd: 6,
  value,
});

/** The server uses the texts and ignores the codes (`…_cd`), so the codes never change. */
const DEFAULTS = {
  calc_operator_type: 'before',
  calc_operator_type_cd: 0,
  calc_type: 'date_at_invoice',
  calc_type_cd: 4,
  date_unit_type: 'month',
  date_unit_type_cd: 1,
  is_tbd: false,
  related_value_type: 'event_date',
  related_value_type_cd: 0,
  value: '1',
};

export const dateRule = (choice: DueDateChoice) => ({...DEFAULTS, ...ruleFor(choice)});

/** Compares only the fields that the server uses. Older payments lack some, and texts may come back as numbers. */
export function isSameDateRule(sent: ReturnType<typeof dateRule>, held?: Partial<NonRealmDateCalcInfo>) {
  if (!held?.calcType) return false;
  const parts = [
    [sent.calc_type, held.calcType],
    [sent.calc_operator_type, held.calcOperatorType],
    [sent.date_unit_type, held.dateUnitType],
    [sent.related_value_type, held.relatedValueType],
    [sent.value, held.value],
  ];
  return parts.every(([wanted, found]) => found === undefined || String(found) === String(wanted));
}

function ruleFor({dueDateType, date, isTbd: is_tbd = false}: DueDateChoice) {
  switch (dueDateType) {
    case PAYMENT_DATES._UPON_RECEIPT:
      return {is_tbd};
    case PAYMENT_DATES._CUSTOM_DATE:
      return {calc_type: 'absolute', value: date};
    case PAYMENT_DATES._SMART_DATE: {
      const {amount, unitType, relevance} = date as SmartDate;
      const followsInvoice = relevance === 'after_invoice';
      return {
        calc_operator_type: followsInvoice ? 'after' : relevance,
        calc_type: 'relative',
        is_tbd,
        date_unit_type: unitType,
        related_value_type: followsInvoice ? 'invoice' : 'event_date',
        value: amount,
      };
    }
    case PAYMENT_DATES._PROJECT_DATE:
      return {calc_type: 'date_at_event_date', is_tbd};
    case PAYMENT_DATES._MID_PROJECT:
      return {calc_type: 'relative', is_tbd, related_value_type: 'event_date_and_today', value: '0.5'};
    default:
      return {};
  }
}
