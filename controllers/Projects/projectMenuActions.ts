/*
 * Runs the actions a member can choose for a project: edit it, see its tasks, track time, add a
 * meeting, move it to another stage or archive it. Except for the meeting, each action takes the
 * id of the given project, looks up the model's record and stops if there is none. With a record,
 * it hands over to the sheet or screen that does the work. Results are passed back to the caller.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {openArchiveReasons} from './archiveReasons';
import {openEditProject} from './openEditProject';
import {moveToStage, showTasksListModal} from './projectSheets';

/** The screen may show an outdated copy of the project, so the actions use the model's current record. */
type Named = Pick<NonRealmWorkspace, 'id'>;

/**
 * May find nothing, so each caller tests the result before it uses a field.
 */
const latest = ({id}: Named) => WorkspaceController.getWorkspaceById(id);

const trackTap = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, properties);

export function openEditProjectScreen(project: Named) {
  const workspace = latest(project);
  return workspace && openEditProject(workspace.event, workspace.id);
}

export function goToWorkspaceTasks(project: Named) {
  const workspace = latest(project);
  if (!workspace) return Log.log("can't open workspace tasks, no workspace");
  // A record can exist without an event id. The list stays closed then, although the sheet itself
  // gets only the id and name of the workspace.
  if (!workspace.event?.id) return Log.log(`can't open workspace tasks, no event id for workspace ${workspace.id}`);

  // Comes after both checks, so a tap that can't open the list isn't counted.
  trackTap('view_project_tasks', {page: 'event'});
  return showTasksListModal({workspaceId: workspace.id, workspaceName: workspace.eventName ?? ''});
}

export function openTrackTimeScreen(project: Named) {
  const workspace = latest(project);
  if (!workspace) return;
  trackTap('more_project_actions', {page: 'project_menu', type: 'track_time'});
  return TimeTrackerViewController.showTrackTimeSheet(workspace);
}

/**
 * Uses the fields it is given instead of the model's record, so the date and name are only as
 * fresh as the caller's copy.
 */
export function addMeeting({id, event, eventName, eventDate}: Named & Partial<NonRealmWorkspace>) {
  trackTap('create_meeting', {page: 'event'});
  return CalendarViewController.createMeeting({
    date: eventDate ?? undefined,
    workspaceId: id,
    eventId: event?.id,
    eventName: eventName ?? undefined,
  });
}

/** `appPath` and `source` are only for the analytics. */
export function openMoveWorkspaceToStageScreen(appPath = '', source = '', project: Named, isInquiry = false) {
  // Without a path from the caller, the analytics get 'inquiry_view' for an inquiry and
  // 'event_view' for anything else.
  const workspace = latest(project);
  if (!workspace) return;
  const path = appPath || (isInquiry ? 'inquiry_view' : 'event_view');
  return moveToStage(WorkspaceController.getMoveWorkspaceToStageData(path, source, workspace));
}

export function openArchiveScreen(project: Named) {
  // Sent before the lookup, so this tap counts even if the project isn't found.
  trackTap('archive_event', {page: 'event_details'});
  const workspace = latest(project);
  return workspace && openArchiveReasons(workspace);
}
