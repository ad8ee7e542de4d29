/*
 * Asks why a project is being archived, records the answer for analytics and sends it on the event
 * bus. The archiving itself is done by whoever handles that event. An inquiry that isn't archived
 * yet counts as declined, which changes the question and the tracked path.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import {ARCHIVE_REASONS} from '@/constants/DomainConstants/ARCHIVE_REASONS';
import {PIPELINE_STAGES_TYPES} from '@/constants/DomainConstants/PIPELINE_STAGES_TYPES';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';

/**
 * A stage that isn't found has no type, so the project then gets the ordinary question.
 */
const isDeclinedInquiry = ({stageId, isArchived}: NonRealmWorkspace) =>
  !isArchived && PipelineStagesController.getStageById(stageId)?.type === PIPELINE_STAGES_TYPES.inquiry;

/** Asks for the reason, and then archives the project. */
export function openArchiveReasons(workspace: NonRealmWorkspace) {
  // Worked out once, so that the question and the tracked path agree even if the stage changes
  // while the sheet is open.
  const isDeclined = isDeclinedInquiry(workspace);
  return ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: isDeclined ? "Why aren't you interested?" : 'Why do you want to archive?',
      options: ARCHIVE_REASONS.map(({text}) => text),
    },
    (_text, index) => {
      // The options are made from the same list in the same order, so the index leads back to the
      // reason. Filtering the options alone would break this.
      const {type: reason} = ARCHIVE_REASONS[index];
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'archive_reasons', {
        app_path: isDeclined ? 'no_thanks' : 'more',
        page: 'archive_reasons',
        type: reason,
      });
      void AppEventBus.asyncEmit(HANDLE_WORKSPACE, {
        type: EVENT.HANDLE_WORKSPACE_EVENTS._ARCHIVE,
        data: {reason, workspace},
      });
    },
  );
}
