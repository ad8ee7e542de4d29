/*
 * Prepares what the feed shows for a new inquiry: the name, the formatted project date, whether an
 * AI suggestion is offered, and the action that opens the inquiry. The facts come from the feed
 * item, while the stage comes from the workspace.
 */
import {PIPELINE_STAGES_TYPES} from '@/constants/DomainConstants/PIPELINE_STAGES_TYPES';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

type InquiryFacts = {fullName?: string; projectDate?: string; autoSuggestion?: unknown};

export function useFeedInquiryActivityItemViewController(feedItem: NonRealmFeedItem, workspace: NonRealmWorkspace) {
  const {fullName, projectDate, autoSuggestion}: InquiryFacts = feedItem.inquiryData ?? {};
  // Without a project date nothing is parsed, and the result has no date to show.
  const date = projectDate ? parseDate(projectDate) : undefined;
  // A suggestion is offered only while the project is in a stage of the inquiry type. An unknown
  // stage counts as another type.
  const isInquiry = PipelineStagesController.getStageById(workspace.stageId)?.type === PIPELINE_STAGES_TYPES.inquiry;

  return {
    showAsAIAvailable: Boolean(autoSuggestion) && isInquiry,
    fullName,
    projectDate: date && formatWithPattern(date, 'MMM DD, YYYY'),
    // Both calls start without being awaited, so the screen doesn't wait for the inquiry's data.
    openInquiry() {
      void InquiryDataController.getProjectInquiryData(workspace.id);
      void InquiryNavigator.showInquiry({workspaceId: workspace.id, source: 'feed_item'});
    },
  };
}
