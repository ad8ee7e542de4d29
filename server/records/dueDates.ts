import {day, dayOf, later} from '../days';
import {isOpen, type Payment} from './payments';

export type Dates = {
  sentOn: string | null;
  projectDay: string | null;
  /** When the client was first asked for the payment, if that was before `sentOn`. */
  askedOn?: string | null;
};

/** Calculations with days use UTC, which has no daylight saving time. */
const keyOf = (date: Date) => date.toISOString().slice(0, 10);

export const dayLater = (start: string, count: number, unit: string) =>
  keyOf(later(new Date(dayOf(start)), count, unit));

function midway(from: string, to: string) {
  const middle = (Date.parse(dayOf(from)) + Date.parse(dayOf(to))) / 2;
  return keyOf(new Date(middle));
}

type Rule = {
  from: 'sent' | 'project' | 'midway';
  /** The number of units after that day, or before it if negative. */
  count?: number;
  unit?: string;
};

/** An unsent file is treated as sent today. A payment is never due before the client is asked for it. */
export function dueDay({from, count = 0, unit = 'day'}: Rule, {sentOn, projectDay, askedOn}: Dates): string | null {
  const sentDay = sentOn ?? day(0);
  if (from === 'sent') return dayLater(sentDay, count, unit);
  if (!projectDay) return null;
  const due = from === 'midway' ? midway(sentDay, projectDay) : dayLater(projectDay, count, unit);
  return [due, dayOf(askedOn ?? sentDay)].sort()[1];
}

/** The rule from a classic file's `date_calc_info`; undefined if the member chose a fixed day. */
export function ruleOf(info: Record<string, unknown>): Rule | undefined {
  const {calc_type, related_value_type, calc_operator_type, date_unit_type, value} = info;
  if (calc_type === 'date_at_invoice') return {from: 'sent'};
  if (calc_type === 'date_at_event_date') return {from: 'project'};
  if (calc_type !== 'relative') return undefined;
  if (related_value_type === 'event_date_and_today') return {from: 'midway'};
  const count = calc_operator_type ? Math.round(Number(value)) || 0 : 0;
  return {
    from: related_value_type === 'event_date' ? 'project' : 'sent',
    count: calc_operator_type === 'before' ? -count : count,
    unit: String(date_unit_type ?? 'day'),
  };
}

const MS_PER_DAY = 24 * 3600_000;

/** Moves recurring payments so that the first one is due on this day. The time between them stays the same. */
export function beginningOn(firstDay: string, payments: Payment[]) {
  const days = (Date.parse(firstDay) - Date.parse(payments[0]?.due_date ?? firstDay)) / MS_PER_DAY;
  return payments.map(payment =>
    payment.due_date && isOpen(payment) ? {...payment, due_date: dayLater(payment.due_date, days, 'day')} : payment,
  );
}

export const redated = (payments: Payment[], dates: Dates) =>
  payments.map(payment => {
    const rule = ruleOf(payment.date_calc_info);
    if (!rule || !isOpen(payment)) return payment;
    return {...payment, due_date: dueDay(rule, {...dates, askedOn: payment.sent_on})};
  });
