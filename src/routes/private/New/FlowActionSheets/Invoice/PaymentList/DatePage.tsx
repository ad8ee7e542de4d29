/*
 * Offers a calendar or a smart date picker under a common header, either as a page inside another
 * sheet or as a sheet of its own. `kind` decides which picker is shown, and each picker has its
 * own state. The sheets wrap the same page and add closing to its header callbacks.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {MonthGrid} from '@/src/app/Components/fields/MonthGrid';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {smartDateOf} from '../Payments/dueDates';
import {SmartTimePicker} from '../Payments/SmartTimePicker';
import {usePageSheet} from './usePageSheet';

const MAX_DAYS = 30;

interface DatePageProps {
  kind: 'custom' | 'smart';
  onBack?(): void;
  onDone?(): void;
}

export function DatePage({kind, ...callbacks}: DatePageProps) {
  // The day is kept as formatted text, which is what `MonthGrid` gets. The function form reads the
  // clock only on the first render, so later renders don't compute today's date again.
  const [day, setDay] = useState(() => formatWithPattern(new Date(), DateFormats.DATE_FORMAT));
  const [date, setDate] = useState(() => smartDateOf({}));
  const isCustom = kind === 'custom';
  return (
    <View style={{paddingBottom: 24}}>
      <FlowActionSheetHeader title={isCustom ? 'Custom date' : 'Smart date'} {...callbacks} />
      {isCustom ? (
        <MonthGrid day={day} markColor={Colors.BLUE._THREE} onDayPress={setDay} />
      ) : (
        <SmartTimePicker date={date} onChange={setDate} most={MAX_DAYS} />
      )}
    </View>
  );
}

interface DateSheetProps {
  componentId: string;
  data: {onClose?(componentId: string): void; onDone?(): void; onBack?(): void};
}

/** Shows the same page in a sheet of its own. */
const dateSheet =
  (kind: DatePageProps['kind']) =>
  ({componentId, data}: DateSheetProps) => {
    const {sheetProps, close} = usePageSheet(componentId, data);
    // Closes this sheet before the next step runs. `onBack` is wrapped only if it was given, while
    // `onDone` is always wrapped, so Done closes the sheet even without a callback.
    const closeThen = (next?: () => void) => () => {
      close();
      next?.();
    };
    return (
      <UltraActionSheet {...sheetProps} isUsingExternalList>
        <DatePage kind={kind} onBack={data.onBack && closeThen(data.onBack)} onDone={closeThen(data.onDone)} />
      </UltraActionSheet>
    );
  };

/**
 * Both components are created once, when the module loads. Calling `dateSheet` during a render
 * would produce a new component type each time, and React would mount the sheet again and lose the
 * picked date.
 */
export const CustomDateActionSheet = dateSheet('custom');
export const SmartDateActionSheet = dateSheet('smart');
