/*
 * Turns a payment into what a screen shows: a due date with its kind and text, and a status with
 * its text and color. `getDueDateObject` picks the payment's day and tries its rule first, through
 * `ruledDueDate` and, for relative rules, `relativeDueDate`. If neither knows the rule, the day is
 * shown as a custom date. The resulting `DueDate` later serves as `before` in
 * `wasThereAChangeInDate`, and the label from `getStatus` is the key for the status text and
 * style.
 */
import {PAYMENT_DATES} from '@/constants/AppConstants/PAYMENT_DATES';
import {Colors} from '@/constants/Colors';
import {PAYMENT_CALCULATION_RELATED_VALUE_TYPES as RELATED} from '@/constants/DomainConstants/PAYMENT_CALCULATION_RELATED_VALUE_TYPES';
import {PAYMENT_CALCULATION_TYPE} from '@/constants/DomainConstants/PAYMENT_CALCULATION_TYPE';
import {PAYMENT_STATUS} from '@/constants/DomainConstants/PAYMENT_STATUS';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {pluralize} from '@/core/pluralize';
import {withInstance} from '@/core/withInstance';
import type {NonRealmDateCalcInfo} from '@/model/entities/NonRealmDateCalcInfo';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {NonRealmPaymentManager} from '@/model/entities/NonRealmPaymentManager';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import type {DueDateChoice, SmartDate} from './paymentRules';

type Day = Date | null | undefined;
/**
 * The due date depends on these three fields alone, so a caller needs no complete payment.
 */
type Payment = Pick<NonRealmPayment, 'dateCalcInfo' | 'chargeDate' | 'dueDate'>;

export interface ProjectDates {
  start: Day;
  mid: Day;
}

export interface DueDate {
  dueDateType: string;
  string: string;
  /** The day of a custom date, or the settings of a smart date, such as "2 weeks before". */
  extraData?: Day | SmartDate;
  /**
   * Set for a custom date whose payment has a rule, and missing for the other kinds.
   */
  tbd?: boolean;
}

/**
 * A custom choice without `customDate` means that no day was picked, and counts as no change.
 */
interface DateChoice {
  dueDateType: string;
  customDate?: Day;
  smartDate?: SmartDate;
}

const {_UPON_RECEIPT, _CUSTOM_DATE, _SMART_DATE, _PROJECT_DATE, _MID_PROJECT} = PAYMENT_DATES;
const TBD = 'TBD';

/**
 * A missing day becomes TBD here, so callers may pass `null` or `undefined`. March 5, 2024 becomes
 * "Mar 5th, '24".
 */
const _getPresentationDate = (date: Day) => (date ? formatWithPattern(date, "MMM Do, 'YY") : TBD);

/**
 * The keys also serve as the list of operators that a rule relative to the project may have.
 */
const SIGN = {before: -1, after: 1};

/** Calculates the due date from the project's date, if the server has not calculated it yet. */
function reckoned({value, dateUnitType, calcOperatorType}: NonRealmDateCalcInfo, start: Day) {
  // Without a project date there is nothing to count from. The empty value is passed on and shown
  // as TBD.
  if (!start) return start;
  // The value may be text: '2' with 'before' gives -2.
  const count = Number(value) * SIGN[calcOperatorType];
  // The setters change a date in place, so a copy protects the project's date, which is also
  // compared below.
  const date = new Date(start);
  // Units other than month and week count as days. Two weeks before June 30 is 30 - 14, so June
  // 16.
  if (dateUnitType === 'month') {
    // January 31 plus one month overflows into early March. The changed day of the month reveals
    // this, and day 0 of March is the last day of February.
    date.setMonth(date.getMonth() + count);
    if (date.getDate() !== start.getDate()) date.setDate(0); // the month has no such day: take its last one
  } else date.setDate(date.getDate() + count * (dateUnitType === 'week' ? 7 : 1));
  return date;
}

/**
 * Returns `undefined` for a combination that it has no text for, and the caller then shows a
 * custom date.
 */
function relativeDueDate(rule: NonRealmDateCalcInfo, paymentDate: Day, {start, mid}: ProjectDates) {
  const {relatedValueType, calcOperatorType, dateUnitType: unitType, value: amount, isTbd} = rule;
  const count = `${amount} ${pluralize(unitType, Number(amount))}`;
  const smart = (relevance: SmartDate['relevance'], when: string): DueDate => ({
    dueDateType: _SMART_DATE,
    extraData: {unitType, amount, relevance},
    string: `${count} ${when}`,
  });
  // This check also guards `reckoned`: an operator without a sign would make the count `NaN` and
  // the date invalid.
  if (relatedValueType === RELATED._EVENT_DATE && calcOperatorType in SIGN) {
    // An undecided date is TBD even if the payment has a day. Otherwise the payment's day comes
    // before the calculated one.
    const day = isTbd ? TBD : _getPresentationDate(paymentDate ?? reckoned(rule, start));
    return smart(calcOperatorType, `${calcOperatorType} project (${day})`);
  }
  // The amount may be a number or text, and `String` makes 0.5 and '0.5' equal. Other shares, such
  // as 0.3, fall through.
  if (relatedValueType === RELATED._EVENT_DATE_AND_TODAY && String(amount) === '0.5') {
    const day = isTbd ? TBD : _getPresentationDate(paymentDate ?? mid);
    return {dueDateType: _MID_PROJECT, string: `Midway (${day})`};
  }
  // The relevance 'after_invoice' keeps this apart from 'after', which counts from the project.
  if (relatedValueType === RELATED._INVOICE && calcOperatorType === 'after') {
    return smart('after_invoice', `after invoice (${TBD})`);
  }
}

function ruledDueDate(rule: NonRealmDateCalcInfo, paymentDate: Day, dates: ProjectDates): DueDate | undefined {
  switch (rule.calcType) {
    case PAYMENT_CALCULATION_TYPE._DATE_AT_EVENT_DATE: {
      // This shows the project's date rather than the payment's own day.
      const day = rule.isTbd ? TBD : _getPresentationDate(dates.start);
      return {dueDateType: _PROJECT_DATE, string: `Project Date (${day})`};
    }
    case PAYMENT_CALCULATION_TYPE._DATE_AT_INVOICE:
      return {dueDateType: _UPON_RECEIPT, string: 'Upon receipt'};
    case PAYMENT_CALCULATION_TYPE._RELATIVE:
      return relativeDueDate(rule, paymentDate, dates);
  }
}

const STATUS_COLORS: Record<string, string | undefined> = {
  [PAYMENT_STATUS._CANCELED]: Colors.GREY._THREE,
  [PAYMENT_STATUS._UPCOMING]: Colors.GREY._THREE,
  [PAYMENT_STATUS._PARTIALLY_REFUND]: Colors.GREY._THREE,
  [PAYMENT_STATUS._PENDING_REFUND]: Colors.GREY._THREE,
  [PAYMENT_STATUS._UNPAID]: Colors.GREY._THREE,
  [PAYMENT_STATUS._REFUNDED]: Colors.BLUE._THREE,
  [PAYMENT_STATUS._PENDING]: Colors.BLUE._THREE,
  [PAYMENT_STATUS._PAID]: Colors.GREEN._ONE,
  [PAYMENT_STATUS._OVERDUE]: Colors._QUILLNEST_RED,
};

/**
 * Holds the labels that need a space. Without an entry, 'partiallyRefund' would be shown as
 * PARTIALLYREFUND.
 */
const STATUS_TEXTS: Record<string, string | undefined> = {
  [PAYMENT_STATUS._PARTIALLY_REFUND]: 'PARTIALLY REFUNDED',
  [PAYMENT_STATUS._PENDING_REFUND]: 'PENDING REFUND',
};

export const PaymentController = withInstance({
  getPaymentById: (id: string) => NonRealmPaymentManager.instance.getById(id),

  getDueDateObject({dateCalcInfo, chargeDate, dueDate}: Payment, dates: ProjectDates): DueDate {
    // The day of the charge, if there is one, comes before the day on which the payment was due.
    const day = chargeDate ?? dueDate;
    const ruled = dateCalcInfo && ruledDueDate(dateCalcInfo, day, dates);
    if (ruled) return ruled;
    // `extraData` keeps the same `Date` object, which `wasThereAChangeInDate` later compares by
    // identity.
    const custom = {dueDateType: _CUSTOM_DATE, extraData: day, string: _getPresentationDate(day)};
    return dateCalcInfo ? {...custom, tbd: dateCalcInfo.isTbd} : custom;
  },

  /** Returns the member's choice if it differs from the payment's due date, else `undefined`. */
  wasThereAChangeInDate(choice: DateChoice, before: DueDate): DueDateChoice | undefined {
    const {dueDateType, customDate, smartDate} = choice;
    const isSameKind = dueDateType === before.dueDateType;
    if (dueDateType === _CUSTOM_DATE) {
      if (!customDate || (isSameKind && customDate === before.extraData)) return undefined;
      // The date goes out as a plain day without a time, such as 2024-03-05.
      return {dueDateType, date: formatWithPattern(customDate, 'YYYY-MM-DD')};
    }
    if (dueDateType === _SMART_DATE) {
      const held = before.extraData as SmartDate;
      // If the kind differs, `held` is not read, as it may then be a `Date` or missing. Comparing
      // as text makes the amounts '1' and 1 equal.
      const isSame = isSameKind && PARTS.every(part => String(smartDate?.[part]) === String(held[part]));
      return isSame ? undefined : {dueDateType, date: smartDate};
    }
    // The remaining kinds have no settings, so the kind alone decides.
    return isSameKind ? undefined : {dueDateType};
  },

  /** Several statuses may apply, such as paid and refunded. The first one in this list counts. */
  getStatus(payment: NonRealmPayment, file?: NonRealmWorkspaceFile) {
    // Canceling the recurring payments leaves paid and pending ones as they are. Without a file,
    // neither canceled nor upcoming can apply.
    const isCanceled = !payment.isStatusPaid() && !payment.isStatusPending() && file?.isRecurringPaymentCanceled();
    const answers: [string, unknown][] = [
      [PAYMENT_STATUS._CANCELED, isCanceled],
      [PAYMENT_STATUS._PARTIALLY_REFUND, payment.isPartiallyRefunded()],
      [PAYMENT_STATUS._REFUNDED, payment.isFullyRefunded()],
      [PAYMENT_STATUS._PENDING_REFUND, payment.isPendingRefund()],
      [PAYMENT_STATUS._PENDING, payment.isStatusPending()],
      [PAYMENT_STATUS._UPCOMING, file && payment.isStatusUpcoming(file)],
      [PAYMENT_STATUS._OVERDUE, payment.isStatusOverdue()],
      [PAYMENT_STATUS._PAID, payment.isStatusPaid()],
    ];
    // Unpaid is what remains when no answer in the list holds.
    return {paymentStatusLabel: answers.find(([, holds]) => holds)?.[0] ?? PAYMENT_STATUS._UNPAID};
  },

  getStatusText: (label: string) => STATUS_TEXTS[label] ?? label.toUpperCase(),

  // A label without a color gives `undefined`, so the text keeps its own style.
  getStatusStyle(label: string) {
    const color = STATUS_COLORS[label];
    return color ? {color} : undefined;
  },

  _getPresentationDate,
});

/**
 * Read when `wasThereAChangeInDate` is called, after the module has loaded, so it can be declared
 * below the object that uses it.
 */
const PARTS = ['amount', 'unitType', 'relevance'] as const;
