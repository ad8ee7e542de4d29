/*
 * Runs the sheet that shows an AI draft for an inquiry: its height, the member's reaction, and
 * rewrites with their limit and errors. Whether a rewrite is running or has failed comes from the
 * inquiry store together with the time frame of the inquiry view controller. Both states raise the
 * sheet to its full height. A rewrite starts that time frame, then asks the data controller, and a
 * failed one can be retried or dismissed with the edit the store remembers. Most presses are also
 * tracked.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EntityUINames} from '@/constants/EntityUINames';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {InquiryService} from '@/model/services/InquiryService';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useAndroidBackButton} from '@/src/app/Components/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/useLatestCallback';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';
import type {AutoSuggestion} from '@/stores/InquiryStore';
import {rootStore} from '@/stores/rootStore';
import type {useInquiryViewController} from '../Inquiry/useInquiryViewController';

export interface MagicDraftProps {
  workspaceId: string;
  source: string;
  data: AutoSuggestion;
  inquiry: ReturnType<typeof useInquiryViewController>;
}

const {_LOAD, _ACTION, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
const {_MAIN, _LEARN_MORE} = ANALYTICS_PAGES.AI_COMPOSER;
const MS_UNTIL_RAISED = 600;
/**
 * Snap point indices from bottom to top. LOWEST must stay 0, since the back button takes a falsy
 * index to mean that the sheet is down.
 */
const [LOWEST, MIDDLE, HIGHEST] = [0, 1, 2];

/**
 * The properties are spread last, so a caller can replace the page, as onPressLearnMore does.
 */
const track = (kind: string, name: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, name, {page: _MAIN, ...properties});

export function useMagicDraftViewController({workspaceId, source, data, inquiry}: MagicDraftProps) {
  const {id = '', attempts, maxAttempts, edits = []} = data;
  const {isInRegenerateTimeFrame, startLoadingTimeFrame, closeScreen, ids} = inquiry;
  // Read without a check here and below: the store must have an entry for this workspace before
  // the hook runs.
  const entry = rootStore.inquiryStore.inquiryData[workspaceId];
  const isRegenerating = entry.isRegenerating || isInRegenerateTimeFrame;
  // An error stays hidden until the time frame has ended too, so a quick failure does not cut the
  // loading display short.
  const isError = !isRegenerating && entry.isRegenerateError;

  const {actionSheetRef} = useUltraActionSheet();
  const moveTo = (place: number) => actionSheetRef.current?.snapToIndex(place);
  const [reaction, setReaction] = useState(data.reaction ?? 'initial');
  // The last reaction known to be saved, as opposed to the one on display. If 'like' is saved and
  // a change to 'dislike' fails, the display goes back to 'like'.
  const confirmedReaction = useRef(reaction);

  useOnMount(() => {
    track(_LOAD, _MAIN, {source, ...ids});
    void InquiryDataController.showAIResponseLearnMoreIfNeeded();
    const timer = setTimeout(() => moveTo(MIDDLE), MS_UNTIL_RAISED);
    // Without this, the timer could still fire after the sheet has been unmounted.
    return () => clearTimeout(timer);
  });

  const isWhole = isRegenerating || isError;
  // biome-ignore lint/correctness/useExhaustiveDependencies: when it begins
  useEffect(() => {
    // Going straight from rewriting to an error keeps isWhole true, so the sheet is not moved a
    // second time and stays where the member has put it.
    if (isWhole) moveTo(HIGHEST);
  }, [isWhole]);

  useAndroidBackButton(
    useLatestCallback(() => {
      // Back is swallowed during a rewrite. Otherwise the first press lowers a raised sheet, from
      // index 1 or 2 to 0, and the next one closes the screen.
      if (isRegenerating) return true;
      if (actionSheetRef.current?.sheetStateIndex) moveTo(LOWEST);
      else closeScreen();
      return true;
    }),
  );

  const react = async (value: 'like' | 'dislike', name: string, onSaved: () => unknown) => {
    track(_ACTION, name);
    // Shown before the server answers; the catch below undoes it.
    setReaction(value);
    try {
      await InquiryService.updateReactionToAIResponse(id, value);
      confirmedReaction.current = value;
      onSaved();
    } catch {
      setReaction(confirmedReaction.current);
      notices.error('An error occurred, please try again!', 4);
    }
  };

  /** What the member has asked for, in the words of the button. */
  const promptName = (editId?: string, optionId?: string) => {
    const edit = edits.find(known => known.editId === editId);
    // An optionId that is not among the edit's options gives an empty string, not the text of the
    // edit.
    return (optionId ? edit?.options?.find(option => option.optionId === optionId) : edit)?.text ?? '';
  };

  const rewrite = async (name: string, properties: object, editId: string, optionId?: string) => {
    track(_ACTION, name, properties);
    // Started before the request, so the loading state is there from the press on.
    startLoadingTimeFrame();
    try {
      await InquiryDataController.regenerateNewResponse(workspaceId, id, editId, optionId);
      track(_SUCCESS, name, properties);
    } catch {
      // The failure is just tracked here. What the member sees comes from the store's
      // isRegenerateError.
      track(_ERROR, name, properties);
    }
  };

  // With a maximum of 3, the third attempt reaches the limit and the second does not. If either
  // number is unknown, no limit applies.
  const isReachedRegenerateLimit = attempts !== undefined && maxAttempts !== undefined && attempts >= maxAttempts;

  const showLimit = () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.ConfirmDeclineScreen},
      {
        title: 'No more AI prompts for this lead',
        text: `You can ask ${EntityUINames.AI_COMPOSER_FEATURE_NAME} for up to ${maxAttempts} rewrites per lead.`,
        confirmButtonText: 'GOT IT',
      },
    );

  const RETRY = 'ai_composer_regenerate_response_retry';
  // What the store keeps of the rewrite request, so that a retry can repeat it with the same edit
  // and option.
  const {editId: failedEdit, optionId: failedOption} = entry.regenerateData;

  return {
    actionSheetRef,
    isRegenerating,
    isError,
    reaction,
    isReachedRegenerateLimit,
    expand: () => moveTo(HIGHEST),

    onPressThumbsUp: () =>
      void react('like', 'ai_composer_thumbs_up', () =>
        notices.success('Thanks for your feedback!\nSo thrilled you liked the results, thanks!', 4),
      ),
    onPressThumbsDown: () =>
      void react('dislike', 'ai_composer_thumbs_down', () => InquiryNavigator.showThumbsDownActionSheet(id)),

    onRegenerateNewResponse(editId: string, optionId?: string) {
      const type = promptName(editId, optionId);
      // At the limit no request is made: the blocked press is tracked and the notice explains why.
      if (!isReachedRegenerateLimit) {
        return void rewrite('ai_composer_regenerate_response', {type}, editId, optionId);
      }
      track(_LOAD, 'ai_composer_regenerate_response_blocked', {type});
      void showLimit();
    },
    onRegenerateTryAgain() {
      // Without a remembered edit there is nothing to repeat.
      if (!failedEdit) return;
      const properties = {type: promptName(failedEdit, failedOption), source: 'retry'};
      void rewrite(RETRY, properties, failedEdit, failedOption);
    },
    onRegenerateErrorCancel() {
      // Tracking needs the remembered edit, but the store call below runs in either case, so the
      // error can be left without one.
      if (failedEdit) track(_ACTION, RETRY, {type: promptName(failedEdit, failedOption), source: 'back_to_previous'});
      rootStore.inquiryStore.setNewInquiryRegenerateFalse(workspaceId, false);
    },

    onContinueWithThisDraft() {
      track(_ACTION, 'ai_composer_continue_with_prompt', ids);
      inquiry.continueWithDraft(data);
    },
    onPressLearnMore() {
      track(_ACTION, 'ai_composer_learn_more', {page: _LEARN_MORE});
      void InquiryNavigator.showAboutMagicDraft();
    },
  };
}
