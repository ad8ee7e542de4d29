/*
 * Lets the member put together a custom date and time from two fields that share one `Date`. Each
 * field opens its own dialog, and the picked value replaces the whole selection. Nothing reaches
 * the composer until the button passes the selection to the context's `setTime`, which checks once
 * more that the time hasn't passed.
 */
import {useContext, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DateUtils} from '@/core/DateUtil';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {pickDate, pickTime} from '@/platform/dateDialogs';
import type {PickMoment} from '@/platform/dateDialogs/types';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheetHeader} from '@/src/routes/private/New/FlowActionSheets/FlowActionSheetHeader';
import {ScheduledEmailActionSheetContext} from './ScheduledEmailActionSheetContext';
import {MINUTE_STEP, timeToCome} from './timeToCome';

export function SelectTimesView() {
  const {setTime, goTo} = useContext(ScheduledEmailActionSheetContext);
  // Starts at the next five-minute step, for example 8:20 if the page is first rendered at 8:15.
  // The function form keeps later renders from working it out again.
  const [selectedDate, setSelectedDate] = useState(() => timeToCome());

  const ask = async (pick: PickMoment) => {
    // The dialog starts from the current selection, so changing the time can keep the date that
    // was picked before. `from` is taken anew for each dialog, because the page may have been open
    // for a while.
    const date = await pick(selectedDate, undefined, {from: new Date(), minuteStep: MINUTE_STEP});
    // Without a date the old selection stays. A picked time that has passed moves forward: 8:00
    // picked at 8:15 becomes 8:20.
    if (date) setSelectedDate(timeToCome(date));
  };

  return (
    <View style={styles.page}>
      <FlowActionSheetHeader
        title="Set date and time"
        titleElement={<PaperText style={[Typography.body14, styles.zone]}>({DateUtils.getLongTimeZone()})</PaperText>}
        onBack={() => goTo(0)}
      />
      <View style={styles.fields}>
        <View style={styles.date}>
          <ClickableTextInput
            label="Date"
            value={formatWithPattern(selectedDate, 'ddd, MMM D, YYYY')}
            onPress={() => void ask(pickDate)}
          />
        </View>
        <View style={styles.time}>
          <ClickableTextInput
            label="Time"
            value={formatWithPattern(selectedDate, 'h:mm A')}
            onPress={() => void ask(pickTime)}
          />
        </View>
      </View>
      <View style={styles.button}>
        <QNActionButton text="SET DATE AND TIME" size="large" onPress={() => setTime(selectedDate)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {paddingBottom: 20},
  zone: {marginLeft: 4, color: Colors.GREY._TWO},
  fields: {flexDirection: 'row', gap: 8, paddingHorizontal: 14},
  date: {flex: 3},
  time: {flex: 2},
  button: {paddingHorizontal: 14},
});
