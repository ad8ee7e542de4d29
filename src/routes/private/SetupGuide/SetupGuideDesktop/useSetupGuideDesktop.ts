/*
 * Handles taps on the Setup Guide's desktop screen. A tap on a panel's image or button is tracked,
 * then opens an action sheet whose options carry their own handler: one sets a reminder, the other
 * opens the education page in a web modal. The screen is left through a single function, shared by
 * the back button and the OK button of the reminder alert.
 */
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import {remindOfDesktop} from '@/controllers/SetupGuide/remindOfDesktop';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {showAlert} from '@/platform/dialogs';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/**
 * The properties of the caller are spread last, so they win over the defaults if a key is the
 * same.
 */
const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
    opened_from_notification: 'false',
    page: ANALYTICS_PAGES._CHECK_DESKTOP,
    ...properties,
  });

export function useSetupGuideDesktop(componentId: string) {
  const {close} = useCloseScreen(componentId);
  // Does nothing while there is no `close` to call.
  const leave = () => void close?.();
  useNavigationScreen(componentId, {}, leave, id => {
    if (id === Screens.SETUP_GUIDE.DESKTOP._BACK) leave();
  });
  useOnMount(() => QNAnalyticsController.startScreen('Setup Guide Desktop Screen View'));

  async function remind() {
    track('set_reminder');
    try {
      // The alert can only be built after this resolves, because its text contains the returned
      // words. A rejection skips the success alert.
      const inWords = await remindOfDesktop();
      // The screen closes once the member taps OK, not as soon as the reminder is set.
      const button = {text: 'OK', onPress: leave};
      showAlert('Reminder set on Calender', `\nReminder set for ${inWords} at 10:00AM`, [button]);
    } catch (error) {
      Log.log('The reminder was not set', error);
      // No button is passed here, so a failure doesn't call `leave` and the member can try again.
      showAlert(error instanceof Error ? error.message : String(error));
    }
  }

  const learn = () => WebViewScreens.startWebModal({requestURL: URLS._PRODUCT_EDUCATION});

  return {
    /** `title` is the text of the image or button that was tapped. */
    onPress(title: string) {
      track('check_desktop_cta', {title});
      const options = [
        {title: 'Remind me to try QN on Desktop', icon: 'calendar', run: remind},
        {title: 'Learn more from the QN pros', icon: 'idea', run: learn},
      ];
      // The sheet hands back the chosen option, and its `run` is called without a switch on the
      // title. A new option needs only a new entry with a `run`.
      void ActionSheetPresenter.showActionSheetWithOptions({title: 'Try Quillnest', options}, ({run}) => void run());
    },
  };
}
