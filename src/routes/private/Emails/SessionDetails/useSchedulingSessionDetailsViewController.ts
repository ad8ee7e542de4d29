/*
 * Prepares the texts and actions for the details of a booked session. It reports the opening once,
 * and a tap on cancel leads to a second sheet that asks for confirmation. Only that sheet's accept
 * action runs `cancelSession`, which tells the web page, asks the feed to refresh and closes the
 * details.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

/** The data of a booked session, as the web page sends it. */
interface BookedSession {
  sessionName?: string;
  sessionDuration?: {unitCount: number; unitType: string};
  selectedDate?: string;
  /**
   * Also sent to analytics as `session_status`, so that property is a boolean and not a name.
   */
  isFutureMeeting: boolean;
  clientName?: string;
  /**
   * Selects which of the next three fields is shown. A `phone_call` session shows
   * `phoneCallNumber`, even if `meetingLocation` is filled too. A missing type finds no place.
   */
  sessionType?: string;
  meetingLocation?: string;
  phoneCallNumber?: string;
  videoMeetingLink?: string;
  sessionDescription?: string;
  /**
   * Tells the web page which session to cancel, together with `flowId`.
   */
  variableId: string;
}

export interface SessionDetailsProps {
  componentId: string;
  data: {flowId: string | null; eventData: BookedSession};
}

const {_LOAD, _TAPPED} = ANALYTICS_EVENT_NAMES;

/** Returns where the session takes place. Returns `undefined` for other types of sessions. */
const placeOf = ({sessionType = '', meetingLocation, phoneCallNumber, videoMeetingLink}: BookedSession) =>
  new Map([
    ['in_person', {icon: 'pin', text: meetingLocation}],
    ['phone_call', {icon: 'phone', text: phoneCallNumber}],
    ['video_call', {icon: 'video', text: videoMeetingLink}],
  ]).get(sessionType);

export function useSchedulingSessionDetailsViewController({componentId, data}: SessionDetailsProps) {
  const {flowId, eventData} = data;
  const {actionSheetRef, close} = useUltraActionSheet();

  // Adds the page, the status and the type of the session to each event, so that opening and
  // cancelling can be compared.
  const track = (kind: string, name: string) => {
    const session = {session_status: eventData.isFutureMeeting, session_type: eventData.sessionType};
    QNAnalyticsController.newTrackWithProperties(kind, name, {page: 'Builder', ...session});
  };
  useOnMount(() => track(_LOAD, 'session_details'));

  // Passes the command to the web page as JavaScript. Neither the page's answer nor the refresh is
  // awaited, so the sheet closes right away.
  const cancelSession = () => {
    injectJavaScript(FlowBuilderCommands.cancelSession({variableId: eventData.variableId, flowId}));
    void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED_VIEW);
    close();
  };

  return {
    actionSheetRef,
    close,
    // Removes the overlay itself, which `close` leaves to this callback.
    onClose: () => NavigationAdapter.dismissOverlay(componentId),
    people: `${eventData.clientName ?? ''} and ${CompanyController.getConnectedCompanyName()}`,
    place: placeOf(eventData),
    onCancelSession() {
      // Counts the tap, not the cancellation: the event is sent even if the member then keeps the
      // session.
      track(_TAPPED, 'cancel_session');
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.DeleteConfirmation},
        {
          title: 'Cancel session?',
          description:
            'Your client will be notified the session was canceled. a new session can be canceled instead. You can also manually refund your client if required.',
          acceptText: 'CANCEL SESSION',
          declineText: 'KEEP SESSION',
          onDeletePressed: cancelSession,
        },
      );
    },
  };
}
