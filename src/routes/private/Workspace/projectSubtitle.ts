import {DateFormats} from '@/core/DateFormats';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {ShownProject} from './ShownProject';

/**
 * Returns the date of a project. If there are related projects, its name among them comes first, unless that is already
 * the title.
 */
export function projectSubtitle({id, event, eventName}: ShownProject) {
  const held = WorkspaceController.getWorkspaceById(id);
  const name = held?.hasMultipleRelatedWorkspaces() && held.getWorkspaceNameByWorkspaceId(id);
  const day = DateFormats.formatDate(event?.date, event && 'about' in event ? event.about : undefined);
  return name && name !== eventName ? `${name} | ${day}` : day;
}
