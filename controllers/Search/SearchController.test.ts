import {afterAll, beforeAll, expect, test} from 'vitest';
import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import {signInMember} from '@/model/testing';
import {projectId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {SearchController} from './SearchController';
import type {FoundItem} from './searchRows';

let service: Awaited<ReturnType<typeof startForTests>>;
let me: string;

beforeAll(async () => {
  service = await startForTests();
  me = (await signInMember(service)).id;
});
afterAll(() => service.close());

const rowOf = (type: string, properties: object) =>
  SearchController.transformResults([{type, _id: 'hit', properties} as FoundItem])[0];

test('projects come page by page, as rows or as the projects that lists draw', async () => {
  const first = await SearchController.search({type: 'projects', term: '', offset: 0, hidesArchived: true});
  expect(first).toMatchObject({totalResults: expect.any(Number), totalFetched: 20});
  const next = await SearchController.searchProjects({
    term: '',
    offset: first.totalFetched,
    hidesArchived: true,
    pageSize: 30,
  });
  expect(next.results).toHaveLength(30);

  const {results} = await SearchController.searchProjects({term: 'hollis', offset: 0, hidesArchived: true});
  expect(results.map(({id, eventName}) => [id, eventName])).toEqual([[projectId('Hollis & June'), 'Hollis & June']]);
  expect(results[0].eventDate).toBeInstanceOf(Date);
});

test.each([
  [`${CloudinaryConstants.BASE_URL}v1/covers/roses.jpg`, 'covers/roses'],
  ['https://elsewhere.example/roses.jpg', undefined],
])('the cover of a found project: %s', (event_image, publicId) => {
  const properties = {workspace: {id: 'p'}, event_id: event_image, event_image};
  const [{event}] = SearchController.transformResultsToWorkspaceEntities([{type: 'Event', _id: 'p', properties}]);
  expect(event?.cloudinaryPublicId).toBe(publicId);
});

test.each(['contacts', 'File', 'Flow'])('%s are found under the name that the server has for them', async kind => {
  const page = await SearchController.search({type: kind, term: 'a', offset: 0});
  expect(page.hasFailed).toBeUndefined();
  expect(page.results.length).toBeGreaterThan(0);
});

test('a search that finds nothing has not failed, also where the server leaves out empty lists', async () => {
  await service.failNext('search/events', 200, {method: 'POST', body: {total_results: 0}});
  const page = await SearchController.searchProjects({term: 'nobody', offset: 0});
  expect([page.results, page.hasFailed]).toEqual([[], undefined]);
});

test('a failed search says so and lets the next one begin at the same place', async () => {
  await service.failNext('search/events', 503, {method: 'POST'});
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
])('a %s %o reads %j', (type, properties, texts) => {
  const {title, detailsField_1, detailsField_2} = rowOf(type, properties).display;
  expect([title, detailsField_1, detailsField_2]).toEqual(texts);
});

test('what the member has archived is marked, and what searches do not show is left out', () => {
  expect(rowOf('Event', {workspace: {inactive_users: [me]}}).display.detailsField_1).toBe('Archived');
  expect(rowOf('File', {file_type: 'timeline'})).toBeUndefined();
  expect(rowOf('Flow_Template', {title: 'Offer'})).toBeUndefined();
});

test.each([
  ['Ann', 'AN'],
  ['ann maria lee', 'AL'],
  ['🌸 ann 🧁', '🌸🧁'],
  ['🌸ann', '🌸A'],
  ['', '??'],
])('"%s" has the initials %s', (full_name, initials) => {
  expect(rowOf('Contact', {full_name}).display.image).toEqual({type: 'contact', initials});
});

test('a file tells how far it has come in the words for its kind', () => {
  expect(SearchController.getFileStatus('proposal', 'proposal_seen')).toBe('Proposal Viewed');
  expect(SearchController.getFileStatus('proposal', 'lost')).toBeUndefined();
});
