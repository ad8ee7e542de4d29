import {useEffect, useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {checkPaymentPlan} from '@/controllers/ClassicFiles/checkPaymentPlan';
import type {AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {sendMessage, trackSend} from '@/controllers/Emails/ComposerSendActions';
import {openSendEmptySubjectActionSheet} from '@/controllers/Emails/composerSheets';
import {rescheduleSend} from '@/controllers/Emails/rescheduleSend';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import type {ComposedEmail} from './useComposedEmail';
import type {useSendTime} from './useSendTime';

interface Sending {
  componentId: string;
  data: ComposerData;
  isQuickMessageComposer: boolean;
  attachments: AttachmentsObject;
  email: ComposedEmail;
  time: ReturnType<typeof useSendTime>;
  /** Photos that are not attached yet. */
  uploadTaskID?: string;
  addUser(): void;
  focusSubject(): void;
}

/** Whether the member wants that. */
const askToSendWithout = () =>
  new Promise<boolean>(resolve =>
    showAlert(
      'Some attachments could not be loaded',
      'Would you like to send your message without them?',
      [
        {text: 'Cancel', style: 'cancel', onPress: () => resolve(false)},
        {text: 'Send anyway', onPress: () => resolve(true)},
      ],
      {onDismiss: () => resolve(false)}, // another alert has taken its place
    ),
  );

/** Sends the letter once, and closes the composer. */
export function useComposerSend(sending: Sending) {
  const {componentId, data, isQuickMessageComposer, attachments} = sending;
  const {draft, read} = sending.email;
  const isSent = useRef(false);
  const isAsked = useRef(false);

  const dismissModal = () => {
    if (data.actionOnDismiss === NavigationAdapter.ORDER._POP) NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'composer');
  };

  // After a file that was sent from elsewhere the project lies over the composer. Who goes back is not asked to send again.
  useEffect(
    () =>
      Navigation.events().subscribe('appeared', event => {
        if (event.componentId === componentId && isSent.current) NavigationAdapter.pop(componentId);
      }),
    [componentId],
  );

  const leave = () => {
    const isProjectOpen = WorkspaceController.isSomeWorkspaceInFocus();
    if (!isQuickMessageComposer || !data.isOpeningStandaloneFile || isProjectOpen) return dismissModal();
    const {_PUSH: order, OPENED_ON} = SHOW_WORKSPACE;
    void WorkspaceController.showWorkspaceById(data.workspaceId, {componentId, selectedView: OPENED_ON._FEED, order});
  };

  const sendNow = async () => {
    const {scheduledToBeSent, isHeldByServer, forget} = sending.time;
    const email = {...(await read()), data, attachments, scheduledToBeSent};
    if (draft.isOver) return;
    trackSend(email, isQuickMessageComposer ? 'quick_composer' : 'composer');
    if (!email.html && !attachments.isHaveAttached()) {
      showAlert('Empty Message', '\nYou can’t send empty messages.  Please add your message or attach files.');
      return;
    }
    const {workspaceId, feedItemId} = data;
    const resend = () => send(email);
    if (!isHeldByServer || !feedItemId) return resend();
    return rescheduleSend({workspaceId, feedItemId, email, draft, resend, onGone: forget});
  };

  const send = (email: Parameters<typeof sendMessage>[0]) => {
    isSent.current = true;
    const firstSentAfter = draft.end(email);
    leave();
    setTimeout(() =>
      sendMessage(email, {
        firstSentAfter,
        onSending: (isSending, failure) => draft.setSending(isSending, failure),
        callback() {
          draft.clear();
          if (data.postSendCallback) return data.postSendCallback();
          return AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED);
        },
      }),
    );
    data.onSend?.();
  };

  /** On a bad line SEND may be pressed several times before the question comes. */
  const isReady = async () => {
    const hasUploadFailed = !!sending.uploadTaskID && PhotosController.isTaskFailed(sending.uploadTaskID);
    if (!hasUploadFailed && !draft.isIncomplete) return true;
    if (isAsked.current) return false;
    isAsked.current = true;
    const isAgreed = await askToSendWithout();
    isAsked.current = false;
    return isAgreed;
  };

  return {
    async onSendPress() {
      await draft.restoreAttachments(); // the line may have come back since the letter was opened
      const flow = attachments.QNFlow;
      if (flow?.id) {
        const isAsked = flow.configuration?.requireAuthentication;
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'send_message', {
          '2fa': isAsked ? 'on' : 'off',
        });
      }
      // A letter from a file that a search has found may be written before its project has loaded.
      const {workspaceId} = data;
      const isKnown = await tryAndLog('The project of a letter', () =>
        WorkspaceController.getWorkspaceWrapper(workspaceId),
      );
      if (draft.isOver) return; // the member did not want to wait
      if (!isKnown) return void notices.somethingWrong();
      if (WorkspaceController.getWorkspaceById(workspaceId)?.isWorkspaceEmpty()) {
        return ProjectViewController.showEmptyProjectDialogWithCallback(sending.addUser);
      }
      const file = attachments.QNFile;
      if (file?.paymentsContainer && !checkPaymentPlan(file)) return; // it may have changed since it was attached
      if (sending.uploadTaskID && PhotosController.isTaskInProgress(sending.uploadTaskID)) {
        return void PhotosController.uploadInProgressAlert();
      }
      if (!(await isReady())) return;
      if ((await read()).subject) return sendNow();
      return openSendEmptySubjectActionSheet({onConfirm: () => void sendNow(), onDecline: sending.focusSubject});
    },

    /** Without sending: the letter stays as a draft, unless the server holds it. */
    async onClosePress() {
      const email = await read();
      if (LoadingViewController.isWanted) return; // it is just being changed
      const isLost = draft.isUnkept && (draft.isChanged || sending.time.isChanged);
      askToDiscard(isLost, () => {
        draft.close(email);
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'cancel send message');
        if (isQuickMessageComposer) NavigationAdapter.pop(componentId);
        else dismissModal();
      });
    },
  };
}
