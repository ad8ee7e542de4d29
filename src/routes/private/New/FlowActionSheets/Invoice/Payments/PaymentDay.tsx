/*
 * Lets the user pick one day in a month grid and hands it to onSave when the header's save action
 * is used.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {MonthGrid} from '@/src/app/Components/fields/MonthGrid';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';

interface PaymentDayProps {
  title: string;
  /** "2027-03-05" */
  start?: string;
  onBack(): void;
  onSave(day: string): void;
}

const MONDAY = 1;

export function PaymentDay({title, start, onBack, onSave}: PaymentDayProps) {
  // Without a start day, the header gets no onSave until a day is pressed.
  const [day, setDay] = useState(start);
  return (
    <View style={{paddingBottom: 14}}>
      <FlowActionSheetHeader title={title} onBack={onBack} onSave={day ? () => onSave(day) : undefined} />
      <MonthGrid day={day} onDayPress={setDay} firstWeekday={MONDAY} />
    </View>
  );
}
