/*
 * Loads an event, stores it and returns the project that belongs to it, which is stored as well.
 * If the response lists several projects, the last one counts.
 */
import {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {NonRealmEventManager} from '@/model/entities/NonRealmEventManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {EventService} from '@/model/services/EventService';

/** Undefined if no project has this event any more. */
export async function getWorkspaceByEventId(eventId: string) {
  const details = await EventService.getEventDetails(eventId);
  NonRealmEventManager.instance.createOrUpdateEntityNew(undefined, details);
  const record = details.workspaces?.at(-1);
  const workspace = record && NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, record);
  // Gives the project at least an event with a name, for callers that read `workspace.event`.
  if (workspace && !workspace.event) workspace.event = new NonRealmEvent({event_name: details.event_name});
  return workspace;
}
