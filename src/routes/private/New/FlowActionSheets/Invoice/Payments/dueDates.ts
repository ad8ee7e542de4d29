/*
 * Describes the ways in which a payment's due date can be set, and compares a chosen one with the
 * stored payment. The tables hold the texts and limits of the choices. A smart date is filled in
 * from the payment by smartDateOf, adjusted by withTimeFrame and then checked by isDueDateChanged.
 * Fixed dates are compared as formatted days, the same text that dueDayOf returns for the
 * calendar.
 */
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {DatePeriodRelationType, DatePeriodType, EDateCalcType} from '@/constants/InvoiceEnums';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

const {INVOICE_DATE, PROJECT_DATE, SMART_DATE, CUSTOM_DATE, MIDWAY, MILESTONE} = EDateCalcType;

export const DUE_DATE_OPTIONS = [
  {title: 'Invoice date', description: 'Payment is due the day the invoice is issued and sent.', type: INVOICE_DATE},
  {title: 'Project date', description: 'Payment is due on the project date.', type: PROJECT_DATE},
  {title: 'Smart date', description: 'Payment due date is based on project or invoice date.', type: SMART_DATE},
  {title: 'Custom date', description: 'Payment is due on a fixed calendar date.', type: CUSTOM_DATE},
  {
    title: 'Mid-project payment',
    description: 'Due halfway between date invoice is sent and the project date.',
    type: MIDWAY,
  },
  {title: 'Milestone payment', description: 'Requested and due when the milestone is completed.', type: MILESTONE},
] as const;

export interface SmartDate {
  smartDatePeriod: number;
  smartDatePeriodType: DatePeriodType;
  smartDatePeriodRelation: DatePeriodRelationType;
}

/**
 * With CUSTOM_DATE, fixedDate has to be in the format of dueDayOf, such as 2027-03-05, or the
 * comparison in isDueDateChanged always finds a change.
 */
export type DueDateChange = {dateCalcType: EDateCalcType; fixedDate?: string} & Partial<SmartDate>;

/**
 * withTimeFrame lowers the number to `most`: 90 days become 52 weeks, but 90 days changed to
 * months stay 90.
 */
export const timeFrameOptions: Readonly<Record<DatePeriodType, {label: string; most: number}>> = {
  [DatePeriodType.DAY]: {label: 'day(s)', most: 100},
  [DatePeriodType.WEEK]: {label: 'week(s)', most: 52},
  [DatePeriodType.MONTH]: {label: 'month(s)', most: 120},
};

export const relativeToOptions: Readonly<Record<DatePeriodRelationType, string>> = {
  [DatePeriodRelationType.BEFORE_PROJECT]: 'before project date',
  [DatePeriodRelationType.AFTER_PROJECT]: 'after project date',
  [DatePeriodRelationType.AFTER_SENT]: 'after invoice sent',
};

/**
 * A period of 0 is replaced by 2 as well as a missing one, because of `||`. A payment without any
 * of these settings gives 2 weeks after the project date.
 */
export const smartDateOf = (payment: Partial<SmartDate>): SmartDate => ({
  smartDatePeriod: payment.smartDatePeriod || 2,
  smartDatePeriodType: payment.smartDatePeriodType ?? DatePeriodType.WEEK,
  smartDatePeriodRelation: payment.smartDatePeriodRelation ?? DatePeriodRelationType.AFTER_PROJECT,
});

/** Changes the time frame, and lowers the number if it's too high for the new time frame. */
export const withTimeFrame = (date: SmartDate, smartDatePeriodType: DatePeriodType): SmartDate => ({
  ...date,
  smartDatePeriodType,
  smartDatePeriod: Math.min(date.smartDatePeriod, timeFrameOptions[smartDatePeriodType].most),
});

const keyOf = (date?: Date) => date && formatWithPattern(date, DateFormats.DATE_FORMAT);

/** The day that the calendar marks at first. Undefined if the due date isn't known yet. */
export const dueDayOf = ({dueDate}: InvoicePaymentRecord) => keyOf(dueDate ? parseDate(dueDate) : new Date());

export function isDueDateChanged(payment: InvoicePaymentRecord, change: DueDateChange) {
  if (change.dateCalcType !== payment.dateCalcType) return true;
  // Without a stored date, dueDayOf returns today. The first check makes sure that choosing today
  // still counts as a change then.
  if (change.dateCalcType === CUSTOM_DATE) return !payment.dueDate || change.fixedDate !== dueDayOf(payment);
  if (change.dateCalcType !== SMART_DATE) return false;
  // The comparison uses the payment's own values, not the defaults of smartDateOf. So accepting
  // the defaults counts as a change if the payment lacks one of them.
  return (['smartDatePeriod', 'smartDatePeriodType', 'smartDatePeriodRelation'] as const).some(
    key => change[key] !== payment[key],
  );
}
