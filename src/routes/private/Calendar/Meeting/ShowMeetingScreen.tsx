/*
 * Renders one calendar entry as a scrolling page: a title beside a colour square, a date row and,
 * once loading has ended, the details. The hook supplies the entry, the load status, a retry and a
 * tracker; this component keeps no state and picks what to draw from the entry and the status
 * together. With no entry it shows a reload view, a spinner or an empty view. With one, the title
 * and date stay in place while a refresh runs.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {calendarOf} from '@/controllers/Calendar/CalendarFilter';
import {QNCalendarUtils} from '@/controllers/Calendar/QNCalendarUtils';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MeetingDetails} from './MeetingDetails';
import {MeetingRow} from './MeetingRow';
import {useShowMeetingViewController} from './useShowMeetingViewController';

interface ShowMeetingProps {
  componentId: string;
  /** The meeting's key in `calendarStore.events`. */
  meetingId: string;
}

/** One meeting, or one event of an outside calendar. */
export const ShowMeetingScreen = observer(function ShowMeetingScreen({componentId, meetingId}: ShowMeetingProps) {
  const {meeting, status, load, track} = useShowMeetingViewController(componentId, meetingId);
  // Used in two places: alone while no entry is held, and under the date row while a held entry is
  // being refreshed.
  const loading = status === 'loading' ? <Spinner size={64} /> : null;

  // Only 'failed' offers a retry here. 'ready' and 'cancelled' without an entry leave the view
  // empty, because `loading` is null for them.
  if (!meeting) {
    if (status === 'failed') return <ReloadView onReloadPress={load} />;
    return <View style={styles.loading}>{loading}</View>;
  }
  // From here on an entry is held, whatever the status. 'cancelled' keeps the title and date but
  // drops the details, while 'failed' still shows the details of the entry from before the
  // refresh.
  const {color, name} = calendarOf(meeting);
  const isOutside = 'calendarId' in meeting;
  // As a constant, `date` stays narrowed inside the press handler below; TypeScript would not keep
  // a check on `meeting.date` there.
  const {date} = meeting;

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.title}>
        <View style={[styles.square, {backgroundColor: isOutside ? color : Colors.ORANGE._THREE}]} />
        <View style={styles.words}>
          <Header style={styles.header}>{meeting.title || 'No title'}</Header>
          {isOutside && name ? (
            <PaperText style={[Typography.body16, styles.calendar]}>{`Calendar: ${name}`}</PaperText>
          ) : null}
        </View>
      </View>
      <MeetingRow
        icon="calendar"
        text={QNCalendarUtils.getDateRangeToDisplayInMeeting(meeting)}
        onPress={
          date
            ? () => {
                track('date');
                void DeepLinkingController.openNativeCalendarOnDate(date);
              }
            : undefined
        }
      />
      {loading ? <View style={styles.loading}>{loading}</View> : null}
      {status === 'ready' || status === 'failed' ? <MeetingDetails meeting={meeting} track={track} /> : null}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingVertical: 24, paddingHorizontal: 16},
  title: {flexDirection: 'row', gap: 16, paddingBottom: 12},
  square: {width: 20, height: 20, marginHorizontal: 2, marginTop: 3, borderRadius: 4},
  words: {flex: 1, gap: 4},
  header: {marginBottom: 0},
  calendar: {color: Colors.GREY._TWO},
  loading: {alignItems: 'center', paddingTop: 120},
});
