import {createPendingTask} from '@/core/createPendingTask';
import {DatadogLogger} from '@/core/DatadogLogger';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {RumTracker} from '@/core/RumTracker';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';
import {type InquiryResponse, InquiryService} from '@/model/services/InquiryService';
import type {AutoSuggestion} from '@/stores/InquiryStore';
import {rootStore} from '@/stores/rootStore';
import {InquiryNavigator} from './InquiryNavigator';

const RESOURCE = 'getProjectInquiryData';
/** While the server rewrites the reply, the member can't close the inquiry screen. */
const MAX_REWRITE_MS = 60_000;
const SEEN_KEY = 'mobileDidSeeAIResponse';
const {_I, _E} = DatadogLogger.LogType;

const reportFailure = (message: string, workspaceId: string, error: unknown) =>
  DatadogLogger.log(message, _E, {workspaceId, error: JSON.stringify(error)});

function submissionRow({questions, submission_date}: InquiryResponse) {
  const date = questions && submission_date ? parseDate(submission_date) : undefined;
  return date ? [{question: 'Submission date', answer: formatWithPattern(date, 'ddd, MMM D, YYYY')}] : [];
}

const loads = new Map<string, LatestRequest>();

/** Starts a load of the project's inquiry. Several screens load the same one, and only the newest response counts. */
function startLoad(workspaceId: string) {
  const guard = loads.get(workspaceId) ?? new LatestRequest();
  loads.set(workspaceId, guard);
  return guard.startLatest();
}

/** Saves the response in the store. The response to a rewrite has no questions, so the store keeps the earlier ones. */
function saveResponse(workspaceId: string, response: InquiryResponse) {
  const {inquiryStore} = rootStore;
  inquiryStore.setNewInquiry(workspaceId, {
    inquiryId: response.inquiry_id,
    inquiryData: response.questions
      ? [...submissionRow(response), ...response.questions]
      : (inquiryStore.inquiryData[workspaceId]?.inquiryData ?? []),
    autoSuggestion: response.auto_suggestion ? toCamelCaseKeys<AutoSuggestion>(response.auto_suggestion) : undefined,
  });
}

export const InquiryDataController = {
  async getProjectInquiryData(workspaceId: string) {
    const {inquiryStore} = rootStore;
    const isNewest = startLoad(workspaceId);
    inquiryStore.initNewInquiry(workspaceId);
    DatadogLogger.log('start get inquiry data', _I, {time: Date.now()});
    const request = {key: RESOURCE, method: 'GET', url: 'api/v2/inquiry_by_workspace', context: {workspaceId}};
    void RumTracker.startResourceTracking(request);
    try {
      const response = await InquiryService.getInquiryDataById(workspaceId);
      DatadogLogger.log('end get inquiry data', _I, {time: Date.now()});
      void RumTracker.stopResourceTracking({key: RESOURCE, statusCode: 200, kind: 'xhr'});
      if (!isNewest()) return;
      if (response.error_message === 'inquiry not found') inquiryStore.setNewInquiry(workspaceId, NO_INQUIRY);
      else saveResponse(workspaceId, response);
    } catch (error) {
      if (isNewest()) inquiryStore.setNewInquiryError(workspaceId);
      Log.log('getProjectInquiryData error: ', error);
      reportFailure('inquiry_by_workspace error', workspaceId, error);
    }
  },

  /** Lets the server rewrite the drafted reply, in one of the ways that it offers: `editId` and `optionId`. */
  async regenerateNewResponse(workspaceId: string, suggestionId: string, editId?: string, optionId?: string) {
    const {inquiryStore} = rootStore;
    inquiryStore.setNewInquiryRegenerate(workspaceId, editId, optionId);
    try {
      const result = await createPendingTask<string>(
        'auto_suggest_edit',
        {
          edit_id: editId,
          option_id: optionId,
          suggestion_id: suggestionId,
        },
        MAX_REWRITE_MS,
      );
      saveResponse(workspaceId, JSON.parse(result));
      inquiryStore.setNewInquiryRegenerateFalse(workspaceId, false);
    } catch (error) {
      inquiryStore.setNewInquiryRegenerateFalse(workspaceId, error !== 'polling terminated');
      Log.log('regenerateNewResponse error: ', error);
      reportFailure('auto_suggest_edit error', workspaceId, error);
      throw error;
    }
  },

  /** Explains drafted replies to the member, only once on all of their devices. */
  async showAIResponseLearnMoreIfNeeded() {
    try {
      const {id} = await UserController.refreshConnectedUser(true);
      if (UiPersistenceUtils.getUIPersistenceValue(SEEN_KEY)?.value.didSee) return;
      await InquiryNavigator.showAboutMagicDraft();
      await UiPersistenceUtils.createOrUpdateUIPersistence(SEEN_KEY, {didSee: true}, id);
    } catch (error) {
      Log.log('showAIResponseLearnMoreIfNeeded error: ', error);
    }
  },
};

/** For projects that the member has created. They have no inquiry. */
const NO_INQUIRY = {inquiryId: '', inquiryData: []};
