/*
 * Drives the screen that shows one email. It joins the screen's props with the feed item to build
 * the page's HTML, and it turns the messages that the page posts into actions: opening the email's
 * statistics, an attachment or a link. The buttons below the email open the composer or the sheet
 * that cancels a scheduled send. Whether the feed item has a `scheduledFor` decides the date in
 * the header and which buttons appear. Nothing is stored here, so each render looks the feed item
 * up again.
 */
import {openLink} from '@/bridge/openLink';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {ANALYTICS_UNIQUE_EVENTS} from '@/constants/Analytics/ANALYTICS_UNIQUE_EVENTS';
import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Screens} from '@/constants/Screens';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {FeedController} from '@/controllers/Projects/FeedController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {AppEventBus} from '@/core/AppEventBus';
import type {DateLike} from '@/core/date/parseDate';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {IS_ANDROID} from '@/platform/device';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {type EmailPageMessage, generateHtmlToPresent, TAP_ON_LINK} from './emailPage';

export interface FeedMessageProps {
  componentId: string;
  data: {
    workspaceId: string;
    /** The sender's ID. */
    userId?: string;
    date?: DateLike;
    feedItemId: string;
    username?: string | null;
    subject?: string;
    userImageUrl?: string | null;
    htmlBody?: string;
  };
}

const {_LOAD, _TAPPED} = ANALYTICS_EVENT_NAMES;
const {_TAP_ON_TOP, _TAP_ON_ITEM} = EVENT.SHARED;
const {_FILE, _QN_FILE, _FLOW, _IMAGE} = WORKSPACE_FILES;
const page = ANALYTICS_PAGES.PROJECT._EMAIL_DETAIL_VIEW;

const track = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(_TAPPED, action, {...properties});

/**
 * Text that isn't JSON and a JSON `null` both become an empty object, so that `onMessage` can
 * destructure the result. Without an event name no action follows.
 */
function read(message: string): EmailPageMessage {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

/**
 * Loads the project before it emits the event, so that the feed view refreshes with the new data.
 * If loading fails, the error is logged and the event isn't sent.
 */
async function refreshProject(workspaceId: string) {
  try {
    await WorkspaceController.getWorkspaceAndAttachments(workspaceId);
  } catch (error) {
    return Log.log('_refreshWorkspace - Error getting workspace', error);
  }
  await AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED_VIEW);
}

export function useFeedMessageScreenViewController({componentId, data}: FeedMessageProps) {
  // `shown` keeps the remaining fields, which go to the page unchanged: the sender's name, picture
  // address and the HTML body.
  const {workspaceId, feedItemId, userId, subject = '', date, ...shown} = data;
  const feedItem = FeedController.getFeedItemById(feedItemId);
  const scheduledFor = feedItem?.scheduledFor;

  // Runs in each render for the load event, and again when a compose button is pressed.
  const getExtraAnalyticsProps = () => {
    const sender = UserController.getCachedUser(userId);
    const members = WorkspaceController.getWorkspaceById(workspaceId)?.members ?? [];
    Log.log('MOBILE-3016', {feedItemId, userId, isSenderKnown: !!sender});
    Log.log('MOBILE-3016', members.map(({id}) => id).join());
    const companyId = sender?.company?.id;
    // `companyId` is tested first, because an unknown sender and a missing connected company would
    // otherwise be equal as two `undefined` values and count as 'sender'.
    return {type: companyId && companyId === CompanyController.getConnectedCompanyId() ? 'sender' : 'received'};
  };

  // Has to match how the screen was opened: as a modal on Android, and pushed onto a stack
  // elsewhere.
  const exit = () =>
    IS_ANDROID ? NavigationAdapter.dismissModal(componentId, 'msgViewController') : NavigationAdapter.pop(componentId);

  // Reached in two ways, by a tap on the email's header and by the button in the navigation bar.
  // `source` tells them apart in analytics.
  const openEmailStats = (source: 'message' | 'button') => {
    track('email_details', {page, source});
    void ProjectViewController.openFeedEmailStats({feedItemId, workspaceId});
  };

  useNavigationScreen(
    componentId,
    {mainEvent: _LOAD, eventName: page, pageName: 'Email View', props: getExtraAnalyticsProps()},
    exit,
    buttonId => {
      const {_CLOSE, _BACK, _STATS} = Screens.NEW.PROJECT.FEED_MESSAGE;
      if (buttonId === _CLOSE || buttonId === _BACK) exit();
      if (buttonId === _STATS) openEmailStats('button');
    },
  );

  // Reports the tap, then picks a viewer by `attachmentType`. For example, {attachmentType:
  // 'qnFile', fileType: 'invoice', id: '3'} passes the checks for files and images and ends in
  // `showFile('3')`. The defaults cover messages that lack an ID or a URL.
  const openAttachment = ({
    attachmentType,
    fileType,
    id = '',
    url = '',
  }: NonNullable<EmailPageMessage['eventData']>) => {
    track(ANALYTICS_UNIQUE_EVENTS.EMAIL._VIEW_ATTACHMENT, {type: fileType || attachmentType, page});
    if (attachmentType === _FILE) void openLink(url, 'file');
    if (attachmentType === _IMAGE) void showPhotoScreen(componentId, {url});
    // Files and images have been handled above, and an unknown type opens nothing.
    if (attachmentType !== _QN_FILE && attachmentType !== _FLOW) return;
    // From here on `fileType` decides, so a `_QN_FILE` that is reported as a flow opens as a flow
    // too.
    if (fileType !== _FLOW) return void showFile(id);
    const flow = {flowId: id, workspaceId, isOpeningStandaloneFile: true, isModal: true, hideAttachButton: false};
    void showFlow(flow, componentId);
  };

  // The outer call fixes the kind of email and returns the handler for the button. `replyToThread`
  // is passed for a new email as well, with `fromReply` false.
  const email = (fromReply: boolean) => () => {
    track(fromReply ? 'reply_in_thread' : 'new_email_from_detail_view', getExtraAnalyticsProps());
    void ComposerViewController.showMessageComposerModal({
      workspaceId,
      decisionType: IM_INTERESTED,
      source: COMPOSER_SOURCE._FEED_MESSAGE,
      fromReply,
      replyToThread: {fromReply, feedItemId, subject},
      // Runs after sending, so that the new email appears in the feed.
      postSendCallback: () => refreshProject(workspaceId),
    });
  };

  return {
    isScheduled: !!scheduledFor,
    // A scheduled time takes the place of the date from the props, and `isScheduled` follows the
    // same field, so the clock icon and the date belong together.
    calculateHtml: () =>
      generateHtmlToPresent({
        ...shown,
        workspaceId,
        feedItemId,
        userId,
        subject,
        dateInput: scheduledFor ?? date,
        isScheduled: !!scheduledFor,
      }),
    // Receives the string that `tell` posts from the page.
    onMessage(message: string) {
      const {eventName, eventData = {}} = read(message);
      if (eventName === _TAP_ON_TOP) openEmailStats('message');
      if (eventName === _TAP_ON_ITEM) openAttachment(eventData);
      // The address is the `href` as written in the email, so a relative one arrives unresolved.
      if (eventName === TAP_ON_LINK) void openLink(eventData.url ?? '');
    },
    onPressHash: {
      onNewEmail: email(false),
      onReplyInThread: email(true),
      // `exit` is passed as `onRemove`, since an email whose sending was cancelled has nothing
      // left to show here.
      removeScheduled: () =>
        void ProjectViewController.openProjectCancelScheduleActionSheet({
          workspaceId,
          feedItemId,
          flowId: feedItem?.flowId,
          onRemove: exit,
        }),
    },
  };
}
