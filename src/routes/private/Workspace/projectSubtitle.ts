import {DateFormats} from '@/core/DateFormats';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {ShownProject} from './ShownProject';

/** The project's day, after its name among its related projects, unless that stands above it already. */
export function projectSubtitle({id, event, eventName}: ShownProject) {
  const held = WorkspaceController.getWorkspaceById(id);
  const name = held?.hasMultipleRelatedWorkspaces() && held.getWorkspaceNameByWorkspaceId(id);
  const day = DateFormats.formatDate(event?.date, event && 'about' in event ? event.about : undefined);
  return name && name !== eventName ? `${name} | ${day}` : day;
}
