/*
 * Checks searches against a local test server with seeded data, and the conversion of single hits
 * without a request. The first group covers paging, the names of the types on the server and
 * failures. The second passes handmade hits to the controller and compares the texts, initials and
 * covers that come out. The signed-in member's id is kept, because it decides whether a project
 * counts as archived.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import {signInMember} from '@/model/testing';
import {projectId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {SearchController} from './SearchController';
import type {FoundItem} from './searchRows';

let server: Awaited<ReturnType<typeof startForTests>>;
let me: string;

beforeAll(async () => {
  server = await startForTests();
  me = (await signInMember(server)).id;
});
afterAll(() => server.close());

/**
 * Converts a single hit. The result is undefined if hits of this kind get no row, because they are
 * dropped from the list.
 */
const rowOf = (type: string, properties: object) =>
  SearchController.transformResults([{type, _id: 'hit', properties} as FoundItem])[0];

test('projects are found page by page, as search rows or as entities for other lists', async () => {
  const first = await SearchController.search({type: 'projects', term: '', offset: 0, hidesArchived: true});
  expect(first).toMatchObject({totalResults: expect.any(Number), totalFetched: 20});
  // `totalFetched` of one page is the offset of the next: 0 + 20 results gives 20. The page size
  // of 30 replaces the default of 20.
  const next = await SearchController.searchProjects({
    term: '',
    offset: first.totalFetched,
    hidesArchived: true,
    pageSize: 30,
  });
  expect(next.results).toHaveLength(30);

  const {results} = await SearchController.searchProjects({term: 'hollis', offset: 0, hidesArchived: true});
  expect(results.map(({id, eventName}) => [id, eventName])).toEqual([[projectId('Hollis & June'), 'Hollis & June']]);
  // The entity must hold a real `Date`, not the text from the response.
  expect(results[0].eventDate).toBeInstanceOf(Date);
});

test.each([
  [`${CloudinaryConstants.BASE_URL}v1/covers/roses.jpg`, 'covers/roses'],
  ['https://elsewhere.example/roses.jpg', undefined],
])('the cover of a found project: %s', (event_image, publicId) => {
  // Only an image below the base address gets a public id, which leaves out the version and the
  // file extension. For other addresses it stays undefined.
  const properties = {workspace: {id: 'p'}, event_id: event_image, event_image};
  const [{event}] = SearchController.transformResultsToWorkspaceEntities([{type: 'Event', _id: 'p', properties}]);
  expect(event?.cloudinaryPublicId).toBe(publicId);
});

test.each(['contacts', 'File', 'Flow'])("a search for %s uses the server's name for them", async kind => {
  const page = await SearchController.search({type: kind, term: 'a', offset: 0});
  // A failed search doesn't reject, so the flag has to be checked.
  expect(page.hasFailed).toBeUndefined();
  expect(page.results.length).toBeGreaterThan(0);
});

test("a search without results isn't a failure, even if the response has no list", async () => {
  // The body has no `results`, which the controller replaces with an empty list.
  await server.failNext('search/events', 200, {method: 'POST', body: {total_results: 0}});
  const page = await SearchController.searchProjects({term: 'nobody', offset: 0});
  expect([page.results, page.hasFailed]).toEqual([[], undefined]);
});

test('a failed search is marked as failed, and a retry starts at the same offset', async () => {
  await server.failNext('search/events', 503, {method: 'POST'});
  // Nothing was fetched, so `totalFetched` stays at the offset of 20, and a retry asks for the
  // same page again.
  const page = await SearchController.search({type: 'projects', term: 'hollis', offset: 20});
  expect(page).toEqual({
    term: 'hollis',
    offset: 20,
    type: 'projects',
    totalResults: 0,
    results: [],
    totalFetched: 20,
    hasFailed: true,
  });
});

// A stage written like a constant becomes readable words, while a custom name stays as it is. A
// missing date gives an empty text, titles are trimmed, and a flow without a project gets a
// substitute name.
test.each([
  ['Event', {event_name: 'Picnic', workspace: {stage: {nameCaps: '_PROPOSAL_SENT_'}}}, ['Picnic', 'Proposal Sent', '']],
  [
    'Event',
    {event_name: 'Fair', event_date: '2023-06-03', workspace: {stage: {nameCaps: 'At the printer'}}},
    ['Fair', 'At the printer', '3 Jun 2023'],
  ],
  [
    'Contact',
    {full_name: 'Ann', company: {company_name: 'Moss', company_type_name: 'Florist'}},
    ['Ann', 'Moss', 'Florist'],
  ],
  ['File', {file_title: 'Terms', event_name: 'Picnic', file_type: 'agreement'}, ['Terms', 'Picnic', 'Contract']],
  ['Flow', {title: ' Offer ', event: null}, ['Offer', 'Unnamed project', 'Flow']],
])('a %s %o shows %j', (type, properties, texts) => {
  const {title, detailsField_1, detailsField_2} = rowOf(type, properties).display;
  expect([title, detailsField_1, detailsField_2]).toEqual(texts);
});

test('archived projects are marked, and timelines and templates are left out', () => {
  // The project counts as archived because the signed-in member is among its inactive users.
  expect(rowOf('Event', {workspace: {inactive_users: [me]}}).display.detailsField_1).toBe('Archived');
  expect(rowOf('File', {file_type: 'timeline'})).toBeUndefined();
  expect(rowOf('Flow_Template', {title: 'Offer'})).toBeUndefined();
});

// A single word gives its first two letters, several words the first letters of the first and the
// last. An emoji counts as one whole character, even when it is attached to a word, and an empty
// name gives "??".
test.each([
  ['Ann', 'AN'],
  ['ann maria lee', 'AL'],
  ['🌸 ann 🧁', '🌸🧁'],
  ['🌸ann', '🌸A'],
  ['', '??'],
])('"%s" has the initials %s', (full_name, initials) => {
  expect(rowOf('Contact', {full_name}).display.image).toEqual({type: 'contact', initials});
});

test("the text for a file's status depends on its type", () => {
  expect(SearchController.getFileStatus('proposal', 'proposal_seen')).toBe('Proposal Viewed');
  // A status without a text for this file type gives undefined.
  expect(SearchController.getFileStatus('proposal', 'lost')).toBeUndefined();
});
