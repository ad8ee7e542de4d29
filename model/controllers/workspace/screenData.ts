import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DETAILS} from '@/constants/AppConstants/DETAILS';
import {MODAL_TYPE} from '@/constants/AppConstants/MODAL_TYPE';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {PIPELINE_STAGES_TYPES} from '@/constants/DomainConstants/PIPELINE_STAGES_TYPES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {PipelineStagesController} from '../PipelineStagesController';

export const isInquiryStage = ({stageId}: Pick<NonRealmWorkspace, 'stageId'>) =>
  PipelineStagesController.getStageById(stageId)?.type === PIPELINE_STAGES_TYPES.inquiry;

const MADE_BY_MEMBERS: readonly (string | undefined)[] = ['vendor_mobile', 'manual'];

/** Whether the project is an inquiry from a client that is still in the first stage. */
export const isShowInquiryPage = (workspace?: NonRealmWorkspace | null) =>
  workspace?.isArchived === false && isInquiryStage(workspace) && !MADE_BY_MEMBERS.includes(workspace.workspaceSource);

interface Opening {
  /** The project's record has only a few fields. */
  isMinified?: boolean;
  appPath?: string;
  /** A value of `SHOW_WORKSPACE.OPENED_ON`. */
  selectedView?: string;
  /** Passes the project itself to the screen. Otherwise, the screen looks it up when it needs it. */
  isDirect?: boolean;
}

export function getWorkspaceModalData(
  workspace: NonRealmWorkspace,
  {isMinified = false, appPath, selectedView = SHOW_WORKSPACE.OPENED_ON._FEED, isDirect}: Opening = {},
) {
  const {id, stageId, event, isArchived} = workspace;
  if (appPath) {
    const properties = {workspace_id: id || '', app_path: appPath};
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, GO_TO_PROJECT, properties);
  }
  return {
    isMinified,
    identifier: isMinified ? 'short' : 'full',
    source: appPath,
    type: MODAL_TYPE._DETAILS,
    extra: {workspaceId: id, eventName: event?.name},
    stageId,
    detailsType: isArchived || !isInquiryStage(workspace) ? DETAILS._EVENT_DETAILS : DETAILS._INQUIRY_DETAILS,
    selectedView,
    ...(isDirect
      ? {workspace: () => workspace}
      : {
          getWorkspaceWithId: () => NonRealmWorkspaceManager.instance.getById(id),
          workspaceId: id,
          eventId: event?.id,
          userId: workspace.inquirerId,
        }),
  };
}

const GO_TO_PROJECT = ANALYTICS_PAGES.PROJECT._GO_TO_PROJECT;

export const getMoveWorkspaceToStageData = (appPath: string, source: string, workspace: NonRealmWorkspace) => ({
  type: MODAL_TYPE._WORKSPACE_MOVE,
  isArchived: workspace.isArchived,
  selectedId: workspace.stageId,
  workspaceId: workspace.id,
  appPath,
  source,
  chosenTemplateId: '',
  /** A function, so that the picker gets the current stages when it renders. */
  dataSource: PipelineStagesController.getStages,
});

type Loose = Record<string, unknown>;

const firstFilled = (...values: unknown[]) =>
  values.find(value => value !== undefined && value !== null && value !== '');

/** Returns the same fields of a project, whether `source` is a record of the server or of the app. */
export function getWorkspaceParams(source: object) {
  const workspace = source as Loose;
  const event = (workspace.event ?? {}) as Loose;
  const image = (event.eventImage ?? {}) as Loose;
  return {
    workspaceId: firstFilled(workspace.workspace_id, workspace.workspaceId, workspace.id),
    eventName: firstFilled(event.event_name, event.eventName, workspace.eventName),
    eventDate: firstFilled(event.event_date, workspace.eventDate),
    eventImageCloudinaryId: firstFilled(event.event_image, image.url, workspace.eventImage),
    stageId: firstFilled(workspace.stage_id, workspace.stageId, workspace.pipelineStage),
    createdAt: firstFilled(workspace.created_at, workspace.createdAt),
  };
}
