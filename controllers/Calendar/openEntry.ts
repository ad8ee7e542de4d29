/*
 * Opens whatever stands behind a calendar entry: a project in the workspace modal, or a meeting
 * through the calendar's view controller. Opening a project may need a request first, so a notice
 * is shown meanwhile, and a failure on the way is logged and reported.
 */
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {Log} from '@/core/Log';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {EventService} from '@/model/services/EventService';
import {notices} from '@/navigation/notices';
import {CalendarViewController} from './CalendarViewController';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import type {CalendarProjectEvent} from './entries/CalendarProjectEvent';

/**
 * Asks the server only if no workspace is held for the event. Of several workspaces, the first one
 * is taken.
 */
async function findProject(eventId: string) {
  const [held] = WorkspaceController.getWorkspaceByEvent(eventId);
  if (held) return held;
  const {workspaces = []} = await EventService.getEventDetails(eventId);
  return WorkspaceController.getWorkspace(String(workspaces[0]?._id ?? ''));
}

async function showCalenderProjectItem({id}: CalendarProjectEvent) {
  const notice = notices.ongoing('Opening Project...');
  try {
    const workspace = await findProject(id);
    await WorkspaceViewController.showWorkspaceModal({workspace, appPath: 'calendar'});
    notice.hide();
  } catch (error) {
    Log.log('error opening project', error);
    notices.error('An error occurred, please try again later.');
  }
}

export function openEntry(entry: AnyCalendarEvent, source: string) {
  // The presence of the property decides, not its value: a project entry where it is false still
  // opens as a project.
  if ('isTeamProject' in entry) return showCalenderProjectItem(entry);
  return CalendarViewController.showMeeting(entry, {source});
}
