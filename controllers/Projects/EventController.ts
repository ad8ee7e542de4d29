/*
 * Sends the requests for an event, its cover and its notes, and turns the responses into entities
 * of the model. A raw response passes through `store`, or through `storeNotes` when it is about
 * notes, and callers get back what the model then holds instead of the response. Deleting a note
 * works the other way round: the model changes first, and the note is put back if the request
 * fails. Errors are passed on to the caller.
 */
import {pictureParams} from '@/controllers/Photos/pictureParams';
import {createOnce} from '@/core/createOnce';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {features} from '@/model/controllers/features';
import {refreshQuietly} from '@/model/controllers/workspace/focus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {NonRealmEventManager} from '@/model/entities/NonRealmEventManager';
import {NonRealmNotesManager} from '@/model/entities/NonRealmNotesManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {EventService} from '@/model/services/EventService';
import type {CropRect} from '@/platform/photos/types';
import {createEvent} from './createEvent';

const events = NonRealmEventManager.instance;

/** Saves the event of a response in the model: in its project if the model has that, else on its own. */
function store(response: RawRecord, workspaceId?: string) {
  const project = NonRealmWorkspaceManager.instance.getById(workspaceId);
  if (!project) return events.createOrUpdateEntityNew(undefined, response);
  return NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, {_id: project.id, event: response})
    ?.event;
}

const ownCompanyId = () => CompanyController.getConnectedCompanyId() ?? '';

/**
 * Expects a request that has already started. It logs a rejection under `name` and throws the same
 * error again, so the caller still has to handle it.
 */
async function logged<Result>(name: string, request: Promise<Result>) {
  try {
    return await request;
  } catch (error) {
    Log.log(`${name}: reject. error: `, error);
    throw error;
  }
}

/** Saves the notes of a response. Its `_id` may not be the event's id. */
function storeNotes(eventId: string, response: RawRecord) {
  // `_id` stands after the spread so that `eventId` replaces the one in the response. In the other
  // order, the notes could end up under a different id.
  const event = store({...response, _id: eventId});
  refreshQuietly();
  return event?.getLatestNote();
}

export const EventController = {
  createEvent,

  getEventById: (eventId: string) => events.getById(eventId),

  async getEventDetails(eventId: string, workspaceId?: string) {
    return store(await logged('getEventDetails', EventService.getEventDetails(eventId)), workspaceId);
  },

  async updateEventDetails(eventId: string, changes: object = {}, workspaceId?: string) {
    const body = {_id: eventId, ...changes};
    const response = await logged('updateEventDetails', EventService.updateEventDetails(eventId, body));
    const event = store(response, workspaceId);
    // Reached only after a successful request, so a failed one leaves the calendar as it was.
    if (event) features.calendar.invalidateEvent(event);
    return event;
  },

  /** Without `crop`, the cover shows the same part of the picture as the library. */
  async updateProjectCoverImage(event: NonRealmEvent, image: NonRealmCoverImage, crop?: CropRect) {
    const cover = pictureParams('CoverImage', image, crop);
    // A failure isn't logged here; EventEditController does that when this step of its save fails.
    return store(await EventService.updateEventImage(event.id, cover))?.coverImage;
  },

  async createNote(eventId: string) {
    // Reads the model anew on each call, because `find` has to see the ids after `storeNotes` has
    // changed them.
    const notesOf = () => events.getById(eventId)?.getNotes() ?? [];
    const response = createOnce<RawRecord>({
      name: `note ${eventId}`,
      create: () => EventService.createNote(eventId, ownCompanyId()),
      knownIds: () => notesOf().map(({id}) => id),
      idsOf: () => [], // the response contains the event, not the id of the new note
      async find(known) {
        const details = await EventService.getEventDetails(eventId);
        storeNotes(eventId, details);
        // If a and b were known and the reloaded list has a, b and c, then c is the new note and
        // the details serve as the response. If no id is new, the result is undefined.
        return notesOf().every(({id}) => known.has(id)) ? undefined : details;
      },
    });
    return storeNotes(eventId, await logged('createNote', response));
  },

  async updateNoteText(eventId: string, noteId: string, text: string) {
    const request = EventService.updateNote(eventId, ownCompanyId(), noteId, text);
    return storeNotes(eventId, await logged('updateNoteText', request));
  },

  /** Removes the note at once, and shows it again if the server couldn't delete it. */
  async deleteNote(eventId: string, noteId: string) {
    // Both are read before the removal, because the catch block needs them to restore the note.
    const event = events.getById(eventId);
    const note = NonRealmNotesManager.instance.getById(noteId);
    NonRealmNotesManager.instance.deleteEntityById(noteId);
    events.deleteNote(eventId, noteId);
    try {
      await EventService.deleteNote(eventId, noteId);
    } catch (error) {
      if (note) NonRealmNotesManager.instance._getEntities().set(noteId, note);
      // The filter prevents a duplicate if the note has come back into the list while the request
      // was running.
      if (note && event) event.companyNotes = [...(event.companyNotes ?? []).filter(({id}) => id !== noteId), note];
      throw error;
    } finally {
      refreshQuietly();
    }
  },
};
