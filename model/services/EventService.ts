/*
 * Sends one request per call to paths below `events` and passes the answer on as it comes.
 * Creating or changing a note is typed to return the details of the event, like the updates of the
 * event itself, so callers can refresh their copy from the answer.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type EventDetails = RawRecord & {_id: string; event_name?: string; workspaces?: RawRecord[]};

const event = (id: string) => `events/${pathSegment(id)}`;

/** Requests about the events of projects, which also create projects and change the company's notes. */
export const EventService = {
  createEvent: async (fields: object) => api.post<RawRecord & {_id: string}>('events', fields),
  // Returns the ids of both the workspace and the file, so no second request is needed to find
  // them.
  createEventAndFile: async (fileType: string, params: object) =>
    api.post<{workspace_id: string; workspace_file_id: string}>(`events/file/${pathSegment(fileType)}`, params),

  getEventDetails: async (eventId: string) => api.get<EventDetails>(`${event(eventId)}/details`),
  updateEventDetails: async (eventId: string, changes: object) => api.put<EventDetails>(event(eventId), changes),
  updateEventImage: async (eventId: string, event_image: object) =>
    api.put<EventDetails>(`${event(eventId)}/image`, {event_image}),

  // A note starts empty. Its text is set afterwards with `updateNote`.
  createNote: async (eventId: string, company_id: string) =>
    api.post<EventDetails>(`${event(eventId)}/company_notes`, {notes: '', company_id}),
  updateNote: async (eventId: string, company_id: string, note_id: string, notes: string) =>
    api.put<EventDetails>(`${event(eventId)}/company_notes`, {company_id, note_id, notes}),
  // The note's id is part of the path here, but part of the body in `updateNote`.
  deleteNote: async (eventId: string, noteId: string) =>
    api.delete(`${event(eventId)}/company_notes/${pathSegment(noteId)}`),
};
