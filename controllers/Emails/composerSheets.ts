/*
 * Opens the sheets and modals around the email composer, from its options menu to the choice of a
 * send time. A function here takes the caller's data and callbacks, hands them to a presenter and
 * returns what the presenter gives back, while the member's choice arrives later through a
 * callback. The link modal is the exception: it gets its values through the shared `editLinkStore`
 * instead of props. Library files take another way too, as they reach the open email through
 * `addLibraryFilesToOpenEmail`.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DataOf} from '@/navigation/ScreenProps';
import {afterAnimations} from '@/platform/animation/afterAnimations';
import {rootStore} from '@/stores/rootStore';
import type {AttachmentsObject} from './AttachmentsObject';
import {ComposerViewController} from './ComposerViewController';
import {addLibraryFilesToOpenEmail} from './filesForEmails';

interface EmailOptions {
  onTemplatePress(): void;
  onSessionPress(): void;
  /** Only set if a smart file is attached. */
  onTestPress?(): void;
  onSchedulePress(): void;
}

/**
 * The spread turns missing properties into an empty object, so a row without details still sends a
 * valid event.
 */
const trackRow = (properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'composer_three_dots_menu_action', {
    ...properties,
  });

export function showEmailOptions({onTemplatePress, onSessionPress, onTestPress, onSchedulePress}: EmailOptions) {
  const ids = TestIds.COMPOSER.HORIZONTAL_THREE_DOTS_ACTION_MENU;
  // Returns a new function, so nothing is tracked or run while the rows are being built. On a tap
  // the event goes out first, so it is sent even if the action throws.
  const tracked = (action: () => void, properties?: object) => () => {
    trackRow(properties);
    action();
  };
  // The order here is the order of the data for the sheet. Without `onTestPress` the spread of an
  // empty array adds no row, which leaves three rows instead of four.
  const rows = [
    {
      title: 'Use email template',
      icon: 'templates',
      testID: ids._USE_EMAIL_TEMPLATE,
      callBack: tracked(onTemplatePress, {action: 'use_email_template'}),
    },
    {
      title: 'Add session link',
      icon: 'scheduler',
      testID: ids._ADD_SESSION_LINK,
      // Does not use `tracked`, because this row reports a tap on 'scheduling' and not the menu
      // event of the other rows.
      callBack() {
        const properties = {Type: 'three_dots_horizontal'};
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'scheduling', properties);
        onSessionPress();
      },
    },
    ...(onTestPress
      ? [
          {
            title: `Send yourself a test ${EntityUINames.SMART_FILE_SINGLE}`,
            icon: 'send',
            testID: ids._SEND_TEST_FLOW,
            callBack: tracked(onTestPress),
          },
        ]
      : []),
    {title: 'Schedule send', icon: 'clock', testID: ids._SCHEDULED_EMAIL, callBack: tracked(onSchedulePress)},
  ];
  return ActionSheetPresenter.showListPicker({
    title: 'Email options',
    isBigHeader: false,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: Screens.COMPOSER._HORIZONTAL_THREE_DOTS_MENU_PRESSED,
      pageName: 'Email options action sheet',
    },
    // Returns the rows built above, so whether the test row is there is decided when the sheet
    // opens, not when the data is read.
    getData: () => rows,
  });
}

export const openTemplateListPicker = (data: DataOf<typeof PrivateRoutes.TemplateChooserList>) =>
  openModal({
    name: PrivateRoutes.TemplateChooserList,
    passProps: {data},
    title: 'Email Templates',
    closeId: Screens.PIPELINE.TEMPLATES._CLOSE,
    options: {modalPresentationStyle: 'pageSheet'},
  });

/**
 * `isOpeningStandaloneFile` is false because an email is already open. The library callback
 * therefore adds to that email instead of starting a new one.
 */
const attachDataOf = (workspaceId: string, attachments: AttachmentsObject, componentId?: string) => ({
  workspaceId,
  isOpeningStandaloneFile: false,
  attachmentList: attachments.attachmentsArray,
  companyLibrary: {onPressLibraryMainAction: addLibraryFilesToOpenEmail},
  componentId,
});

export const openAttachFilesModal = (workspaceId: string, attachments: AttachmentsObject, componentId?: string) =>
  ComposerViewController.showAttachChoice(attachDataOf(workspaceId, attachments, componentId));

/**
 * Passes the `AttachmentsObject` itself, where `attachDataOf` passes only its array.
 */
export const openAttachmentListModal = (workspaceId: string, attachments: AttachmentsObject) =>
  ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.AttachmentList}, {attachments, workspaceId});

export function showLinkModal(title: string, url: string, setLink: (url: string, title?: string) => void) {
  const {editLinkStore} = rootStore;
  // The store must be filled before the modal is shown, since the route gets no props. It holds
  // one link at a time: a second call overwrites the title, the address and the callback of the
  // first.
  editLinkStore.setTitle(title);
  editLinkStore.setUrl(url);
  editLinkStore.setSetLinkAction(setLink);
  return NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: PrivateRoutes.EditLink,
            options: {
              modalPresentationStyle: 'overCurrentContext',
              layout: {componentBackgroundColor: 'transparent'},
              topBar: {visible: false},
            },
          },
        },
      ],
    },
  });
}

/** `onDecline` runs after the sheet has closed, because a field below an open sheet can't get the focus. */
export function openSendEmptySubjectActionSheet({onConfirm, onDecline}: {onConfirm(): void; onDecline(): void}) {
  // Carries the answer from `onDecline` to `onClose`. After a decline it is true, so closing waits
  // for the animations and then calls the caller's `onDecline`. If the sheet closes in another
  // way, it stays false and closing does nothing more.
  let isDeclined = false;
  const answers = {
    onConfirm,
    // Only notes the answer. Calling the caller's function here would be too early, as the sheet
    // is still open.
    onDecline() {
      isDeclined = true;
    },
    onClose: () => void (isDeclined && afterAnimations().then(onDecline)),
  };
  return ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.SendEmptySubjectActionSheet}, answers);
}

interface SendTime {
  scheduledToBeSent?: Date | null;
  /** The email is already scheduled on the server, so its time can only be removed. */
  isHideAllDates: boolean;
  cancelScheduleSend(): void;
  setDateAndTime(date: Date): void;
}

export const showEmailSchedule = (data: SendTime) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ScheduleEmail}, data);
