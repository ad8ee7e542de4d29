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
  /** The upload task of photos that aren't attached yet. */
  uploadTaskID?: string;
  addUser(): void;
  focusSubject(): void;
}

/** Resolves with true if the member wants to send the email without the missing attachments. */
const askToSendWithout = () =>
  new Promise<boolean>(resolve =>
    showAlert(
      'Some attachments could not be loaded',
      'Would you like to send your message without them?',
      [
        {text: 'Cancel', style: 'cancel', onPress: () => resolve(false)},
        {text: 'Send anyway', onPress: () => resolve(true)},
      ],
      {onDismiss: () => resolve(false)}, // another alert has replaced this one
    ),
  );

export function useComposerSend(sending: Sending) {
  const {componentId, data, isQuickMessageComposer, attachments} = sending;
  const {draft, read} = sending.email;
  const isSent = useRef(false);
  const isAsked = useRef(false);

  const dismissModal = () => {
    if (data.actionOnDismiss === NavigationAdapter.ORDER._POP) NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'composer');
  };

  // If the member returns from the project to this composer, it closes, so that they can't send the email again.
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

  /** The member may tap SEND several times before the question appears, but is asked only once. */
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
      await draft.restoreAttachments(); // the connection may be back since the email was opened
      const flow = attachments.QNFlow;
      if (flow?.id) {
        const isAsked = flow.configuration?.requireAuthentication;
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'send_message', {
          '2fa': isAsked ? 'on' : 'off',
        });
      }
      // If the file was opened from the search, its project may not be loaded yet.
      const {workspaceId} = data;
      const isKnown = await tryAndLog('The project of an email', () =>
        WorkspaceController.getWorkspaceWrapper(workspaceId),
      );
      if (draft.isOver) return; // the member has closed the composer in the meantime
      if (!isKnown) return void notices.somethingWrong();
      if (WorkspaceController.getWorkspaceById(workspaceId)?.isWorkspaceEmpty()) {
        return ProjectViewController.showEmptyProjectDialogWithCallback(sending.addUser);
      }
      const file = attachments.QNFile;
      // its payment plan may have changed since it was attached
      if (file?.paymentsContainer && !checkPaymentPlan(file)) return;
      if (sending.uploadTaskID && PhotosController.isTaskInProgress(sending.uploadTaskID)) {
        return void PhotosController.uploadInProgressAlert();
      }
      if (!(await isReady())) return;
      if ((await read()).subject) return sendNow();
      return openSendEmptySubjectActionSheet({onConfirm: () => void sendNow(), onDecline: sending.focusSubject});
    },

    /** The email is kept as a draft, unless the server has it as a scheduled email. */
    async onClosePress() {
      const email = await read();
      if (LoadingViewController.isWanted) return; // the scheduled email is being replaced at the moment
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
