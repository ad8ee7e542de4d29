/*
 * Holds the state and the actions of the inquiry screen. The answers, the draft and the loading
 * flags come from the store's entry for the workspace, while the only local state is a short time
 * frame during which a rewrite keeps the screen open. A reply takes one of two ways: if a composer
 * opened this screen, the draft is handed back to it and the screen closes, otherwise a new
 * composer opens above and the screen closes after sending. Effects keep the navigation bar, the
 * error alert and the log in step with the store.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {convertAIResponseTextToHTMLWithSignature} from '@/controllers/Inquiries/convertAIResponseTextToHTMLWithSignature';
import {AppEventBus} from '@/core/AppEventBus';
import {DatadogLogger} from '@/core/DatadogLogger';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {isInquiryStage} from '@/model/controllers/workspace/screenData';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

export interface InquiryProps {
  componentId: string;
  workspaceId: string;
  /**
   * Wins over the stage of the stored project when the hook decides whether to offer the draft.
   */
  stageId?: string;
  /** Passes a drafted reply to the composer that opened this screen. Missing if another screen opened it. */
  onUpdateComposer?(subject: string, html: string): void;
  source: string;
}

const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const {_CLOSE, _REPLY} = Screens.TABS.NOTIFICATION.INQUIRY;
/**
 * Shortest time that a rewrite blocks closing. If the new draft is there after 3 seconds, closing
 * stays blocked for 5 more. If it takes 12, `isRegenerating` does the blocking beyond the first 8.
 */
const MIN_REWRITE_MS = 8000;

/**
 * Color and `enabled` follow the same flag, so a button that can't be pressed also looks faded.
 */
const barButtons = (canClose: boolean, canReply: boolean) => ({
  leftButtons: [
    {
      id: _CLOSE,
      testID: _CLOSE,
      icon: ICON_IMAGE.NAV_BAR._CLOSE,
      color: canClose ? Colors.GREY._TWO : Colors.GREY._FOUR,
      enabled: canClose,
    },
  ],
  rightButtons: [
    {
      id: _REPLY,
      testID: _REPLY,
      text: 'COMPOSE REPLY',
      fontSize: 14,
      fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
      color: canReply ? Colors.BLUE._THREE : Colors.BLUE._THREE_OPACITY_20,
      enabled: canReply,
    },
  ],
});

export function useInquiryViewController(props: InquiryProps) {
  const {componentId, workspaceId, stageId, onUpdateComposer, source} = props;
  const {inquiryStore} = rootStore;
  // The entry must exist before this screen renders, because it is destructured below without a
  // check.
  const entry = inquiryStore.inquiryData[workspaceId];
  const project = WorkspaceController.getWorkspaceById(workspaceId);
  const {isLoading, isError, isRegenerating, inquiryData, autoSuggestion} = entry;

  const [isInRegenerateTimeFrame, setInTimeFrame] = useState(false);
  // A ref, because the cleanup on unmount must find the latest timer, and a change of timer needs
  // no render.
  const timeFrame = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Starting again within the frame replaces the old timer, so calls at 0 and 5 seconds end the
  // frame at 13 seconds. Without `clearTimeout` the first timer would end it at 8.
  const startLoadingTimeFrame = () => {
    setInTimeFrame(true);
    clearTimeout(timeFrame.current);
    timeFrame.current = setTimeout(() => setInTimeFrame(false), MIN_REWRITE_MS);
  };

  // Closes without looking at `canClose`. The close button goes through `close` instead, which
  // does check it.
  const closeScreen = () => {
    inquiryStore.setNewInquiryRegenerateFalse(workspaceId, false);
    NavigationAdapter.dismissModal(componentId, 'Inquiry');
  };

  /** Opens the composer above this screen. After the email is sent, this screen closes. */
  const openComposer = (start: Partial<ComposerData> = {}) =>
    void ComposerViewController.showMessageComposerModal({
      ...start,
      workspaceId,
      decisionType: IM_INTERESTED,
      source: COMPOSER_SOURCE._FEED,
      // The refresh isn't awaited, so the screen closes at once.
      postSendCallback() {
        void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
        closeScreen();
      },
    });

  const ids = {event_id: project?.event?.id ?? '', workspace_id: workspaceId};
  const onReplyManually = () => {
    const page = ANALYTICS_PAGES.AI_COMPOSER._MAIN;
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'ai_composer_reply_manually', {page, ...ids});
    openComposer();
  };

  // Closing waits for the rewrite and for the time frame, but the reply button waits only for the
  // rewrite.
  const canClose = !isRegenerating && !isInRegenerateTimeFrame;
  const close = () => canClose && closeScreen();
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === _CLOSE) close();
    // With `onUpdateComposer` a composer is already open, so closing leads back to it, and no
    // second one is opened.
    if (buttonId === _REPLY && !isRegenerating) (onUpdateComposer ? closeScreen : onReplyManually)();
  });
  // The bar lies outside React's tree, so its buttons are set again whenever one of the flags
  // changes.
  useEffect(() => {
    Navigation.mergeOptions(componentId, {topBar: barButtons(canClose, !isRegenerating)});
  }, [componentId, canClose, isRegenerating]);

  useOnMount(() => {
    const page = ANALYTICS_PAGES.INQUIRY;
    QNAnalyticsController.newTrackWithProperties(_LOAD, page, {page, source});
    // Stops a running timer, so that it doesn't set state after the screen is gone.
    return () => clearTimeout(timeFrame.current);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: shows the error only once
  useEffect(() => {
    // Also runs on mount, so an entry that has already failed shows the alert right away. Its
    // button closes the screen.
    if (isError) showAlert('Oops...', 'An error occurred please try again', [{text: 'OK', onPress: closeScreen}]);
  }, [isError]);

  /** The drafted reply. `undefined` if the project is no longer in the inquiry stage. */
  const aiResponseData = isInquiryStage({stageId: stageId ?? project?.stageId ?? ''}) ? autoSuggestion : undefined;
  // `undefined` means that there is no draft, and a draft without a count becomes 0. The effect
  // below therefore logs when a first draft arrives (`undefined` to 0) and when the count changes
  // (0 to 1), but not in other renders.
  const attempts = aiResponseData && (aiResponseData.attempts ?? 0);
  useEffect(() => {
    if (attempts !== undefined) DatadogLogger.log('AI draft loaded');
  }, [attempts]);

  return {
    isLoading,
    inquiryData,
    aiResponseData,
    onReplyManually,
    closeScreen,
    startLoadingTimeFrame,
    isInRegenerateTimeFrame,
    ids,
    // Turns the draft's text into HTML and sends it one of two ways. Without a composer behind
    // this screen it opens one with the draft as its template, and this screen stays open below
    // until the email is sent.
    continueWithDraft({subject = '', body = ''}: {subject?: string; body?: string}) {
      const htmlBody = convertAIResponseTextToHTMLWithSignature(body);
      if (!onUpdateComposer) {
        Log.log('Proceeding with divir ezuva to the composer', {workspaceId});
        return openComposer({
          isOpeningStandaloneFile: true,
          getEmailTemplate: () => ({addSig: true, subject, htmlBody}),
        });
      }
      // The composer gets the draft first, and then the screen above it closes.
      onUpdateComposer(subject, htmlBody);
      closeScreen();
    },
  };
}
