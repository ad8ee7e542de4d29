/*
 * Checks that a note's text reaches the server once, in the right order and only from the member
 * who typed it, and that notes are created and deleted without loss or duplicates. The tests drive
 * NoteSaver, OpenNotes and EventController against a test server whose next request can be
 * delayed, failed or dropped. They then compare three places: the texts sent, the notes on the
 * server and the notes in the model. Most call `flush` directly, so they needn't wait for the
 * pause in typing.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {ConnectionController} from '@/core/ConnectionController';
import {sessionCaches} from '@/core/sessionCaches';
import {EventService} from '@/model/services/EventService';
import {signInMember, watchNotices} from '@/model/testing';
import {eventId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {EventController} from './EventController';
import {NoteSaver, noteSaverOf} from './NoteSaver';
import {OpenNotes} from './OpenNotes';

const EVENT_ID = eventId('Hollis & June');
const notices = watchNotices();
let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await signInMember(server);
  await EventController.getEventDetails(EVENT_ID);
  notices.clear();
});
afterAll(() => server.close());

const notes = () => EventController.getEventById(EVENT_ID)?.getNotes() ?? [];
/**
 * Gives undefined if the server doesn't have the note, and an empty string if the note exists
 * without text.
 */
const textOnServer = async (id: string) => {
  const {body} = await owner.get(`events/${EVENT_ID}/details`);
  return body.private_notes.find((note: {_id: string}) => note._id === id)?.text;
};
const path = `events/${EVENT_ID}/company_notes`;
/**
 * The texts of the PUT requests in the order in which they were sent, including those that failed.
 */
const texts = async () =>
  (await server.requests()).filter(({method}) => method === 'PUT').map(({body}) => (body as {notes: string}).notes);

test('while a note is being saved, only the latest of the newer texts is sent next', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  // Keeps the request for 'a' under way while the newer texts are written.
  await server.delayNext(path, 50);
  saver.write('a');
  const saved = saver.flush();
  saver.write('ab');
  // Starts no second request, but returns the promise of the running save. 'ab' only waits in the
  // saver, where 'abc' then replaces it.
  void saver.flush();
  saver.write('abc');
  // One promise covers both requests, because `save` loops until no newer text is waiting.
  await saved;
  expect(await texts()).toEqual(['a', 'abc']);
  expect(await textOnServer(id)).toBe('abc');
});

test("a text that wasn't saved stays on the device, and RETRY sends the latest text", async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  await server.failNext(path);
  saver.write('old');
  await saver.flush();
  expect(notices.texts()).toEqual(['Failed to save note']);
  // A new saver finds the text too, since `unsavedText` reads the draft that is kept under the
  // note's id.
  expect(new NoteSaver(EVENT_ID, id).unsavedText).toBe('old');
  saver.write('new');
  // RETRY calls `flush` on the same saver, whose waiting text is now 'new' and no longer 'old'.
  notices.retry();
  await vi.waitFor(() => expect(saver.unsavedText).toBeUndefined());
  expect(await texts()).toEqual(['old', 'new']);
  expect(await textOnServer(id)).toBe('new');
});

test('a text that was typed offline is sent when the connection returns', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  // A lost connection, unlike an error from the server, also makes the saver register for the
  // connection's return.
  await server.dropNext(path);
  saver.write('written on the ferry');
  await saver.flush();
  ConnectionController.onConnectionRestored();
  await vi.waitFor(async () => expect(await textOnServer(id)).toBe('written on the ferry'));
});

test('a text that fails after the member has logged out is never sent by the next member', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  // The user changes while the request is running, so its failure arrives in somebody else's
  // session.
  server.duringNext(path, () => rootStore.userStore.setUserId('somebody else'));
  await server.failNext(path);
  saver.write('my own words');
  await saver.flush();
  expect(notices.texts()).toEqual([]);
  // The failed text is waiting in the saver again, but the session check keeps the loop from
  // starting.
  await saver.flush();
  expect(await texts()).toEqual(['my own words']);
});

test("a note that the server can't delete is shown again", async () => {
  const before = notes().map(({id}) => id);
  await server.failNext(`${path}/${before[0]}`);
  await expect(EventController.deleteNote(EVENT_ID, before[0])).rejects.toBeDefined();
  // The note is back in its old position, not just somewhere in the list.
  expect(notes().map(({id}) => id)).toEqual(before);

  await EventController.deleteNote(EVENT_ID, before[0]);
  expect(notes().map(({id}) => id)).toEqual(before.slice(1));
});

test('a new note whose response is lost is found on the server and not created again', async () => {
  const before = notes().length;
  // The server creates the note, but the app doesn't learn of it and has to find it by its unknown
  // id.
  await server.dropNext(path, {drop: 'afterwards'});
  const note = await EventController.createNote(EVENT_ID);
  expect(note?.text).toBe('');
  expect(notes()).toHaveLength(before + 1);
  const {body} = await owner.get(`events/${EVENT_ID}/details`);
  // A repeated request would have left two more notes on the server.
  expect(body.private_notes).toHaveLength(before + 1);
});

test('a text that has failed in an earlier editor is never sent after a newer one', async () => {
  const [{id}] = notes();
  await server.dropNext(path);
  new OpenNotes(EVENT_ID).saverOf(id).write('old');
  // `noteSaverOf` returns the saver that the editor has used, so this awaits the editor's own
  // request.
  await noteSaverOf(EVENT_ID, id).flush();

  const later = new OpenNotes(EVENT_ID).saverOf(id);
  expect(later.unsavedText).toBe('old');
  later.write('new');
  await later.flush();
  // Both ways to send again still exist from the first failure. They call `flush` on the shared
  // saver, which has nothing left to send after 'new'.
  notices.retry();
  ConnectionController.onConnectionRestored();
  await later.flush();
  expect(await texts()).toEqual(['old', 'new']);
});

test("a text that is unsaved when the session ends isn't sent in the member's next session", async () => {
  const [{id}] = notes();
  await server.dropNext(path);
  const saver = noteSaverOf(EVENT_ID, id);
  saver.write('old');
  await saver.flush();
  // Stops the savers and empties their map. The callback for the connection remains, but finds no
  // text to send.
  sessionCaches.emptyAll();
  ConnectionController.onConnectionRestored();
  await saver.flush();
  expect(await texts()).toEqual(['old']);
  expect(noteSaverOf(EVENT_ID, id)).not.toBe(saver);
});

test('only the added notes that are still empty are deleted', async () => {
  const before = notes().map(({id}) => id);
  const open = new OpenNotes(EVENT_ID);
  const add = async () => String((await open.add())?.id);
  // One note for each case: never written, written and cleared again, written but not sent, saved,
  // and filled by a colleague.
  const [empty, cleared, written, saved, shared] = [await add(), await add(), await add(), await add(), await add()];
  open.saverOf(cleared).write('bring');
  await open.saverOf(cleared).flush();
  open.saverOf(cleared).write('');
  open.saverOf(written).write('bring the ladder');
  open.saverOf(saved).write('bring the lamp');
  await open.saverOf(saved).flush();
  // Goes past the app, so the model still takes this note for an empty one.
  await owner.put(path, {note_id: shared, notes: 'by a colleague'});
  // As after a late response, which doesn't contain the texts.
  for (const note of notes()) if (note.id === saved) note.text = '';

  // Not awaited yet, because the next lines check what happens while the deletion is running: a
  // newly opened list must already leave out the empty note, and saving the others must not
  // disturb it.
  const removal = open.removeEmpty();
  open.saveAll();
  expect(new OpenNotes(EVENT_ID).all.map(({id}) => id)).not.toContain(empty);
  await removal;
  await open.saverOf(written).flush();
  // `empty` and `cleared` are gone. The saved note has kept its text although the model had lost
  // it, and the colleague's text has arrived.
  expect(notes().map(({id, text}) => [id, text])).toEqual([
    [shared, 'by a colleague'],
    [saved, 'bring the lamp'],
    [written, 'bring the ladder'],
    ...before.map(id => [id, expect.anything()]),
  ]);
  expect(await textOnServer(empty)).toBeUndefined();
});

test("an empty note isn't deleted if the app can't find out whether a colleague has written into it", async () => {
  const open = new OpenNotes(EVENT_ID);
  const id = String((await open.add())?.id);
  // The details are what would show a colleague's text, so without them the note has to stay.
  await server.failNext(`events/${EVENT_ID}/details`);
  await open.removeEmpty();
  expect(notes().map(note => note.id)).toContain(id);
  // The empty string proves that the note still exists; a deleted one would give undefined.
  expect(await textOnServer(id)).toBe('');
});

test("a note that is deleted while its text is being saved doesn't appear again", async () => {
  const [{id}] = notes();
  const open = new OpenNotes(EVENT_ID);
  // Keeps the real function, which the mock below calls and `spyOn` replaces.
  const {updateNote} = EventService;
  let letGo = () => {};
  const late = new Promise<void>(resolve => {
    letGo = resolve;
  });
  // The request reaches the server at once, but its response is held back until `letGo` is called.
  vi.spyOn(EventService, 'updateNote').mockImplementationOnce(async (...request) => {
    const response = await updateNote(...request);
    await late;
    return response;
  });
  open.saverOf(id).write('bring the ladder');
  const saved = open.saverOf(id).flush();
  // From here on the server has the text, while the saver is still waiting for the response.
  await vi.waitFor(async () => expect(await textOnServer(id)).toBe('bring the ladder'));
  const removal = open.remove(id);
  letGo();
  // Waits for both, because the late response is what could bring the note back into the model.
  await Promise.all([saved, removal]);
  expect(notes().map(note => note.id)).not.toContain(id);
});
