/*
 * Tells the member whether they are free at the time of an event. The useAvailability hook
 * supplies the answer along with the handlers that ask for access or try again. Until there is an
 * answer a spinner shows; after that come the events found, a request for access, a retry or the
 * message that the member seems free. The order of these checks matters, because each one relies
 * on the earlier ones having failed.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {CALENDAR} from '@/constants/AppConstants/CALENDAR';
import {Colors} from '@/constants/Colors';
import {openACalendar} from '@/controllers/Calendar/openACalendar';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {CalendarEventsListView} from './CalendarEventsListView';
import {useAvailability} from './useAvailability';

interface CalendarViewProps {
  componentId: string;
  eventId: string;
  /**
   * Can be missing or null, and goes to the hook and to the calendar as it is.
   */
  eventDate?: Date | null;
  eventEndDate?: Date | null;
}

export function CalendarView({componentId, eventId, eventDate, eventEndDate}: CalendarViewProps) {
  const {availability, authorizeCalendarAccess, tryAgain} = useAvailability({
    componentId,
    id: eventId,
    date: eventDate,
    endDate: eventEndDate,
  });

  const openCalendar = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_in_calendar_app', {
      from: 'calendar_view',
      page: ANALYTICS_PAGES.EVENT_DETAILS,
    });
    // Nothing waits for the calendar to open, so void marks the promise as ignored on purpose.
    void openACalendar({eventDate});
  };

  if (!availability) {
    return (
      <View style={styles.wait}>
        <Spinner size={20} />
      </View>
    );
  }
  const {eventsList, authStatus, isIncomplete} = availability;
  // Events come first: if any were found they are shown, whatever the access status and even if
  // the check was incomplete.
  if (eventsList.length) {
    return (
      <Pressable accessibilityRole="button" accessibilityHint="Opens a calendar" onPress={openCalendar}>
        <CalendarEventsListView eventsList={eventsList} />
      </Pressable>
    );
  }
  // An empty list proves nothing without access, so the member is asked for it before any claim
  // about being free.
  if (authStatus !== CALENDAR._AUTHORIZED) {
    return <Answer text="Are you free?" action="VIEW AVAILABILITY" onPress={authorizeCalendarAccess} />;
  }
  // An authorized but incomplete check with no events ends here, so the last line is reached only
  // with access, a complete check and an empty list.
  if (isIncomplete) return <Answer text="We couldn't check your schedule" action="TRY AGAIN" onPress={tryAgain} />;
  return <Answer text="We think you're free" onPress={openCalendar} />;
}

/**
 * The whole row is the button. Without an action it shows just the text and the icon, but a tap
 * still works.
 */
const Answer = ({text, action, onPress}: {text: string; action?: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.answer, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.body16, styles.text]}>{text}</PaperText>
    {action ? <PaperText style={[Typography.emphasis12, styles.action]}>{action}</PaperText> : null}
    <Icon name="calendar" color={Colors._QUILLNEST} />
  </Pressable>
);

/**
 * The spinner's box is as high as the minimum height of an answer, so a one-line answer replaces
 * it without moving the content below.
 */
const styles = StyleSheet.create({
  wait: {height: 48, alignItems: 'center', justifyContent: 'center'},
  answer: {flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8},
  pressed: {opacity: 0.6},
  text: {flex: 1},
  action: {letterSpacing: 0.4, color: Colors._QUILLNEST},
});
