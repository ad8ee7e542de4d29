/*
 * Reads the tracked time for the sheet and turns its taps into calls on the tracker, the
 * navigation and analytics. The tracker is a shared instance and the hook keeps no copy, so the
 * time and the recording state are read again at each render. Discarding asks for confirmation
 * first.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {dismissKeyboard} from '@/platform/keyboard';
import {usePageAnalytics} from '@/src/app/Components/screens/usePageAnalytics';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

const page = 'timer_sheet';

const tapped = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page, ...properties});

/**
 * Recording is checked first, so a tracker that has just started at 0 seconds counts as running
 * and not as not_started.
 */
const stateOf = (tracker: TimeTrackerController) => {
  if (tracker.isRecording()) return 'running';
  return tracker.getRecordingTime() > 0 ? 'paused' : 'not_started';
};

const showDiscard = () =>
  void showAlertViewSheet({
    title: 'Discard tracked time?',
    subtitle: 'You will lose the time tracked until now and it will reset to zero',
    actions: [
      {
        label: 'YES, DISCARD',
        theme: 'primary destructive',
        // Only this action discards the time. The other one has no handler, so the tracker is left
        // as it is.
        onPress() {
          tapped('yes_discard_time');
          TimeTrackerController.instance.discardRecording();
        },
      },
      {label: "DON'T DISCARD", theme: 'tertiary'},
    ],
  });

export function useTimeTrackActionSheetViewController(componentId: string) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const tracker = TimeTrackerController.instance;
  usePageAnalytics({
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: page,
    pageName: page,
    props: {page, state: stateOf(tracker)},
  });

  return {
    actionSheetRef,
    seconds: tracker.getRecordingTime(),
    isRecording: tracker.isRecording(),
    showDiscard,
    dismiss() {
      dismissKeyboard();
      NavigationAdapter.dismissOverlay(componentId);
    },
    recordTimeClick() {
      // Worked out before the tracker reacts. The value sent is the opposite of the current state,
      // so a tap while recording sends paused.
      tapped('count_time', {state: tracker.isRecording() ? 'paused' : 'running'});
      tracker.recordingInteraction();
    },
    showTrackTime(action: 'save_or_edit_time' | 'log_time_manually') {
      tapped(action);
      // Not awaited, so the sheet is told to close right after the form has been requested.
      void TimeTrackerViewController.showTrackTime();
      close();
    },
  };
}
