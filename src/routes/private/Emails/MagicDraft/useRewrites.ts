/*
 * Starts rewrites of a draft, repeats a failed one and returns to the earlier version. A new
 * request first passes the limit check; then it's tracked, the loading time frame starts and the
 * server is called. The ids of a failed request are read from the store, which is how a retry
 * knows what to repeat. The outcome isn't returned: the sheet learns of it through the store.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {rootStore} from '@/stores/rootStore';
import {trackDraft} from './trackDraft';
import type {MagicDraftProps} from './useMagicDraftViewController';

const {_LOAD, _ACTION, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
const RETRY = 'ai_composer_regenerate_response_retry';

/** Rewrites a draft. The server decides which changes are offered, and how often. */
export function useRewrites({workspaceId, data, inquiry}: MagicDraftProps) {
  const {id = '', attempts, maxAttempts, edits = []} = data;
  // Applies only if both numbers are known. With a maximum of 3, it's false after 2 attempts and
  // true after 3; if either number is missing, no limit is enforced here.
  const isReachedRegenerateLimit = attempts !== undefined && maxAttempts !== undefined && attempts >= maxAttempts;
  const {editId: failedEdit, optionId: failedOption} = rootStore.inquiryStore.inquiryData[workspaceId].regenerateData;

  // Finds the label for analytics: the text of the option if there is an optionId, otherwise that
  // of the edit. An unknown id gives an empty string.
  const promptName = (editId?: string, optionId?: string) => {
    const edit = edits.find(known => known.editId === editId);
    return (optionId ? edit?.options?.find(option => option.optionId === optionId) : edit)?.text ?? '';
  };

  // Catches a failed request and only tracks it, so callers can start this with void and need no
  // error handling.
  const rewrite = async (name: string, properties: object, editId: string, optionId?: string) => {
    trackDraft(_ACTION, name, properties);
    // Starts before the request, so that the loader is already up while the call is on its way.
    inquiry.startLoadingTimeFrame();
    try {
      await InquiryDataController.regenerateNewResponse(workspaceId, id, editId, optionId);
      trackDraft(_SUCCESS, name, properties);
    } catch {
      trackDraft(_ERROR, name, properties);
    }
  };

  const showLimit = () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.ConfirmDeclineScreen},
      {
        title: 'No more AI prompts for this lead',
        text: `You can ask ${EntityUINames.AI_COMPOSER_FEATURE_NAME} for up to ${maxAttempts} rewrites per lead.`,
        confirmButtonText: 'GOT IT',
      },
    );

  return {
    isReachedRegenerateLimit,
    onRegenerateNewResponse(editId: string, optionId?: string) {
      const type = promptName(editId, optionId);
      if (!isReachedRegenerateLimit) {
        return void rewrite('ai_composer_regenerate_response', {type}, editId, optionId);
      }
      // Once the limit is reached, no request is sent. The tap is tracked as blocked and the
      // member gets the explanation.
      trackDraft(_LOAD, 'ai_composer_regenerate_response_blocked', {type});
      void showLimit();
    },
    onRegenerateTryAgain() {
      // Without a stored edit id there is nothing to repeat.
      if (!failedEdit) return;
      const properties = {type: promptName(failedEdit, failedOption), source: 'retry'};
      void rewrite(RETRY, properties, failedEdit, failedOption);
    },
    onRegenerateErrorCancel() {
      if (failedEdit) {
        trackDraft(_ACTION, RETRY, {type: promptName(failedEdit, failedOption), source: 'back_to_previous'});
      }
      // Runs whether or not a failed edit is known; only the tracking depends on that.
      rootStore.inquiryStore.setNewInquiryRegenerateFalse(workspaceId, false);
    },
  };
}
