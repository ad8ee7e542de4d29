import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {ConnectionController} from '@/core/ConnectionController';
import {signInMember, watchNotices} from '@/model/testing';
import {eventId} from '@/service/seed/projects';
import {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {EventController} from './EventController';
import {NoteSaver} from './NoteSaver';
import {OpenNotes} from './OpenNotes';

const EVENT_ID = eventId('Hollis & June');
const notices = watchNotices();
let service: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;

beforeAll(async () => {
  service = await startForTests();
});
beforeEach(async () => {
  await service.reset();
  owner = await signInMember(service);
  await EventController.getEventDetails(EVENT_ID);
  notices.clear();
});
afterAll(() => service.close());

const notes = () => EventController.getEventById(EVENT_ID)?.getNotes() ?? [];
const textOnServer = async (id: string) => {
  const {body} = await owner.get(`events/${EVENT_ID}/details`);
  return body.private_notes.find((note: {_id: string}) => note._id === id)?.text;
};
const path = `events/${EVENT_ID}/company_notes`;
const texts = async () =>
  (await service.requests()).filter(({method}) => method === 'PUT').map(({body}) => (body as {notes: string}).notes);

test('what is typed while a text is on its way follows it, and nothing in between', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  await service.delayNext(path, 50);
  saver.write('a');
  const saved = saver.flush();
  saver.write('ab');
  void saver.flush();
  saver.write('abc');
  await saved;
  expect(await texts()).toEqual(['a', 'abc']);
  expect(await textOnServer(id)).toBe('abc');
});

test('a text that was not saved is kept, and RETRY sends the newest', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  await service.failNext(path);
  saver.write('old');
  await saver.flush();
  expect(notices.texts()).toEqual(['Failed to save note']);
  expect(new NoteSaver(EVENT_ID, id).unsavedText).toBe('old');
  saver.write('new');
  notices.retry();
  await vi.waitFor(() => expect(saver.unsavedText).toBeUndefined());
  expect(await texts()).toEqual(['old', 'new']);
  expect(await textOnServer(id)).toBe('new');
});

test('a text that was written offline is sent when the line returns', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  await service.dropNext(path);
  saver.write('written on the ferry');
  await saver.flush();
  ConnectionController.onConnectionRestored();
  await vi.waitFor(async () => expect(await textOnServer(id)).toBe('written on the ferry'));
});

test('a text that fails after its writer has left is never sent in the name of the next member', async () => {
  const [{id}] = notes();
  const saver = new NoteSaver(EVENT_ID, id);
  service.duringNext(path, () => rootStore.userStore.setUserId('somebody else'));
  await service.failNext(path);
  saver.write('my own words');
  await saver.flush();
  expect(notices.texts()).toEqual([]);
  await saver.flush();
  expect(await texts()).toEqual(['my own words']);
});

test('a note that the server keeps comes back', async () => {
  const before = notes().map(({id}) => id);
  await service.failNext(`${path}/${before[0]}`);
  await expect(EventController.deleteNote(EVENT_ID, before[0])).rejects.toBeDefined();
  expect(notes().map(({id}) => id)).toEqual(before);

  await EventController.deleteNote(EVENT_ID, before[0]);
  expect(notes().map(({id}) => id)).toEqual(before.slice(1));
});

test('a new note whose answer gets lost is found, not made again', async () => {
  const before = notes().length;
  await service.dropNext(path, {drop: 'afterwards'});
  const note = await EventController.createNote(EVENT_ID);
  expect(note?.text).toBe('');
  expect(notes()).toHaveLength(before + 1);
  const {body} = await owner.get(`events/${EVENT_ID}/details`);
  expect(body.private_notes).toHaveLength(before + 1);
});

test('of the notes that were added, only those without a word go again', async () => {
  const before = notes().map(({id}) => id);
  const open = new OpenNotes(EVENT_ID);
  const [empty, written] = [await open.add(), await open.add()];
  open.saverOf(String(written?.id)).write('bring the ladder');
  open.removeEmpty();
  open.saveAll();
  await vi.waitFor(async () => expect(await textOnServer(String(empty?.id))).toBeUndefined());
  await vi.waitFor(async () => expect(await textOnServer(String(written?.id))).toBe('bring the ladder'));
  expect(notes().map(({id}) => id)).toEqual([written?.id, ...before]);
});
