import {DateFormats} from '@/core/DateFormats';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {ShownProject} from './ShownProject';

/** If there are related projects, the project's name comes first, unless it's already the title. */
export function projectSubtitle({id, event, eventName}: ShownProject) {
  const held = WorkspaceController.getWorkspaceById(id);
  const name = held?.hasMultipleRelatedWorkspaces() && held.getWorkspaceNameByWorkspaceId(id);
  const day = DateFormats.formatDate(event?.date, event && 'about' in event ? event.about : undefined);
  return name && name !== eventName ? `${name} | ${day}` : day;
}
