/*
 * Holds a draft of a relative due date while the picker changes it, and passes it on only when
 * saved.
 */
import {useState} from 'react';
import {View} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {EDateCalcType} from '@/constants/InvoiceEnums';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {type DueDateChange, smartDateOf} from './dueDates';
import {SmartTimePicker} from './SmartTimePicker';

/**
 * PaymentScheduleEditDueDate gives the same props to whichever date page is open.
 */
export interface DatePageProps {
  payment: InvoicePaymentRecord;
  onBack(): void;
  onSave(change: DueDateChange): void;
}

/** Sets a due date relative to the date of the project or of the invoice. */
export function SmartDate({payment, onBack, onSave}: DatePageProps) {
  // The payment is read only on the first render; later edits live in this state.
  const [date, setDate] = useState(() => smartDateOf(payment));
  const save = () => onSave({dateCalcType: EDateCalcType.SMART_DATE, ...date});
  return (
    <View style={{paddingBottom: 24}}>
      <FlowActionSheetHeader title="Select a date option" onBack={onBack} onSave={save} />
      <SmartTimePicker date={date} onChange={setDate} />
    </View>
  );
}
