/*
 * Shows one day as a scrolling list, with the weekday and the date beside it. Payments and all-day
 * events are each reduced to a line with a count, while each entry from `getDateEvents` gets its
 * own card. All of this is read from `CalendarFilter` during rendering, so the observers follow
 * changes of the store. `DayEnd` closes the list and explains a day that is empty, filtered, still
 * loading or failed.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {CalendarFilter} from '@/controllers/Calendar/CalendarFilter';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {dateOfDay} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {EntryCard} from './EntryCard';
import {MinimizedItem} from './MinimizedItem';

interface DayAgendaProps {
  day: string;
  /**
   * Called for the cards. The two combined lines open their lists through `CalendarViewController`
   * instead.
   */
  onEntryPress(entry: AnyCalendarEvent): void;
}

/** If some entries couldn't be loaded, says so, because otherwise the day would look free. */
export const DayAgenda = observer(function DayAgenda({day, onEntryPress}: DayAgendaProps) {
  const date = dateOfDay(day);
  const payments = CalendarFilter.getDatePaymentsSorted(day).length;
  const allDayEvents = CalendarFilter.getDateAllDayEvents(day).length;
  const entries = CalendarFilter.getDateEvents(day);

  // `overWidget` raises the bottom padding from 96 to 226, so that the last entry can be scrolled
  // clear of the widget. The date column is a single accessible element, so a screen reader speaks
  // the full date instead of "12" and "Wed" separately.
  return (
    <ScrollView style={styles.agenda} contentContainerStyle={[styles.content, isWidgetShown() && styles.overWidget]}>
      <View accessible accessibilityLabel={formatWithPattern(date, 'dddd, MMMM D')} style={styles.day}>
        <PaperText style={styles.number}>{date.getDate()}</PaperText>
        <PaperText style={[Typography.body16, styles.weekday]}>{formatWithPattern(date, 'ddd')}</PaperText>
      </View>
      <View style={styles.entries}>
        <MinimizedItem
          length={payments}
          name="Payment"
          icon="payments"
          onPress={() => void CalendarViewController.showPaymentsCalendarEvents(day)}
        />
        <MinimizedItem
          length={allDayEvents}
          name="All-day event"
          icon="all-day"
          onPress={() => void CalendarViewController.showAllDayEvents(day)}
        />
        {entries.map(entry => (
          <EntryCard key={entry.id} entry={entry} day={day} onPress={() => onEntryPress(entry)} />
        ))}
        <DayEnd day={day} hasEntries={payments + allDayEvents + entries.length > 0} />
      </View>
    </ScrollView>
  );
});

/**
 * The order of the checks matters: the loading status belongs to the whole store, so a failure
 * while loading another month must not replace the text of a day that is already loaded.
 */
const DayEnd = observer(function DayEnd({day, hasEntries}: {day: string; hasEntries: boolean}) {
  const {calendarStore} = rootStore;
  if (calendarStore.isDayLoaded(day)) {
    // Hidden entries are mentioned even if others are visible: with 2 visible and 3 hidden, the
    // text is "3 hidden by your filters". With 2 and 0, nothing is added, and with 0 and 0, it is
    // "Nothing planned".
    const hidden = CalendarFilter.countHidden(day);
    if (hasEntries && !hidden) return null;
    const text = hidden ? `${hidden} hidden by your filters` : 'Nothing planned';
    return <PaperText style={[Typography.body16, styles.free]}>{text}</PaperText>;
  }
  if (calendarStore.loadingStatus === LoadingStatus._ERROR) {
    return (
      <LoadFailure
        text="This month could not be loaded"
        onRetry={() => CalendarController.refreshEventsForMonthByDate(day)}
      />
    );
  }
  // Neither loaded nor failed, for example during the short delay before
  // `useCalendarViewController` requests the month.
  return (
    <View style={styles.loading}>
      <Spinner />
    </View>
  );
});

const styles = StyleSheet.create({
  agenda: {flex: 1},
  content: {flexDirection: 'row', paddingTop: 14, paddingBottom: 96},
  overWidget: {paddingBottom: 226},
  day: {width: 64, alignItems: 'center', paddingTop: 8},
  number: {...Typography.display32, fontWeight: '400', color: Colors.GREY._TWO},
  weekday: {color: Colors.GREY._TWO},
  entries: {flex: 1, gap: 14, paddingRight: 14},
  free: {paddingVertical: 16, color: Colors.GREY._TWO},
  loading: {alignItems: 'center', paddingVertical: 24},
});
