import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {type BaseCalendarEvent, CalendarItemType} from './BaseCalendarEvent';

export const PAYMENT_LISTS = [
  'paid_payments',
  'late_payments',
  'pending_payments',
  'imminent_payments',
  'due_payments',
  'upcoming_payments',
] as const;

interface PaymentRecord {
  paymentId: string;
  eventId?: string | null;
  /** The project's id. */
  coupleCardId?: string | null;
  /** The id of the classic file with this payment. A payment in a smart file has a `flowId` instead. */
  workspaceFileId?: string | null;
  flowId?: string | null;
  eventName?: string | null;
  paymentAmount: number;
  /** The amount that the member receives. */
  paymentQnTransferToVendor?: number | null;
  paymentDueDate?: string | null;
  paymentChargeDate?: string | null;
}

export interface CalendarPaymentEvent extends BaseCalendarEvent {
  type: typeof CalendarItemType._PAYMENT;
  amount: number;
  workspaceId?: string | null;
  fileId?: string | null;
  flowId?: string | null;
}

/** A paid payment is shown on the day it was charged, any other payment on its due date. */
export function paymentFrom(raw: object, list: (typeof PAYMENT_LISTS)[number]): CalendarPaymentEvent {
  const record = toCamelCaseKeys<PaymentRecord>(raw);
  const chargedOn = list === 'paid_payments' ? record.paymentChargeDate?.slice(0, 10) : undefined;
  return {
    type: CalendarItemType._PAYMENT,
    id: record.paymentId,
    eventId: record.eventId,
    title: record.eventName,
    date: chargedOn || record.paymentDueDate || undefined,
    isTimeLess: true,
    amount: record.paymentQnTransferToVendor || record.paymentAmount,
    workspaceId: record.coupleCardId,
    fileId: record.workspaceFileId,
    flowId: record.flowId,
  };
}
