/*
 * Lists calendar entries as rows with the time on the left and the title on the right. Each row
 * passes its entry to Time, which prints either an all-day label or a start and an end, each drawn
 * by Hour. Nothing here is sorted or filtered, so rows appear in the order of eventsList.
 */
import {StyleSheet, View} from 'react-native';
import {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {CalendarEntry} from '@/controllers/Calendar/CalendarEntry';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {PaperText} from '@/src/app/Components/texts/PaperText';

const {QN_LEAD_EVENT, QN_BOOKED_EVENT} = CALENDAR_EVENT_TYPE;

/** The names of other projects are bold. */
export const CalendarEventsListView = ({eventsList}: {eventsList: CalendarEntry[]}) => (
  <View style={styles.list}>
    {eventsList.map((entry, index) => (
      <View key={keyOf(entry)} style={styles.row}>
        <View style={styles.time}>
          <Time entry={entry} hasLabel={!index || entry.title === eventsList[0].title} />
        </View>
        <PaperText numberOfLines={2} style={[styles.title, isProject(entry) && styles.project]}>
          {entry.title}
        </PaperText>
      </View>
    ))}
  </View>
);

/** No two entries have the same combination of these values. */
const keyOf = ({title, startDate, endDate, allDay}: CalendarEntry) => [title, +startDate, +endDate, allDay].join();

/**
 * Lead events and booked events both count as projects. Other types keep the normal font.
 */
const isProject = ({eventRecordType}: CalendarEntry) =>
  eventRecordType === QN_LEAD_EVENT || eventRecordType === QN_BOOKED_EVENT;

function Time({entry: {allDay, startDate, endDate}, hasLabel}: {entry: CalendarEntry; hasLabel: boolean}) {
  // An all-day entry without a label leaves its time column blank. Entries with hours ignore
  // hasLabel.
  if (allDay) return hasLabel ? <PaperText style={styles.hour}>ALL DAY</PaperText> : null;
  return (
    <>
      <Hour date={startDate} />
      <PaperText style={styles.hour}> - </PaperText>
      <Hour date={endDate} />
    </>
  );
}

/**
 * Splits the time in two so that the half of the day can be small and sit under the digits: 14:05
 * becomes "02:05" above "PM".
 */
const Hour = ({date}: {date: Date}) => (
  <View>
    <PaperText style={styles.hour}>{formatWithPattern(date, 'hh:mm')}</PaperText>
    <PaperText style={styles.half}>{formatWithPattern(date, 'A')}</PaperText>
  </View>
);

/**
 * The time column has a fixed share of the width, so titles line up even where the time is blank.
 * Digits of equal width keep the hours aligned between rows.
 */
const styles = StyleSheet.create({
  list: {gap: 12},
  row: {flexDirection: 'row', gap: 8},
  time: {flexDirection: 'row', width: '34%'},
  hour: {fontSize: SCREEN._IS_IPHONE_5 ? 12 : 16, lineHeight: 22, fontVariant: ['tabular-nums']},
  half: {fontSize: 10, lineHeight: 12, letterSpacing: 2, color: Colors.GREY._TWO},
  title: {flex: 1, fontSize: 18, lineHeight: 22, color: Colors.GREY._TWO},
  project: {fontFamily: FONTS.PROXIMA_NOVA._BOLD},
});
