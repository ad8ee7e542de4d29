/*
 * Lets the member pick a fixed due date, and saves it together with the type that marks it as a
 * custom date.
 */
import {useState} from 'react';
import {EDateCalcType} from '@/constants/InvoiceEnums';
import {dueDayOf} from './dueDates';
import {PaymentDay} from './PaymentDay';
import type {DatePageProps} from './SmartDate';

export function CustomDate({payment, onBack, onSave}: DatePageProps) {
  // Read once on mount, so a payment that changes later doesn't move the starting day.
  const [start] = useState(() => dueDayOf(payment));
  const save = (fixedDate: string) => onSave({dateCalcType: EDateCalcType.CUSTOM_DATE, fixedDate});
  return <PaymentDay title="Set a custom date" start={start} onBack={onBack} onSave={save} />;
}
