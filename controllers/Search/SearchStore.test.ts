/*
 * Runs a SearchStore against a test server that all the tests share, with a signed-in member. Each
 * test gets a fresh store, which starts without results and with the status loading, and then
 * waits for MobX state rather than for fixed times. Delayed and failed requests show which
 * responses may still change the store. The last test renames and deletes projects on the server,
 * which would carry over into tests added after it.
 */
import {when} from 'mobx';
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {signInMember} from '@/model/testing';
import {projectId} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {SearchController} from './SearchController';
import {SearchStore} from './SearchStore';

let server: Awaited<ReturnType<typeof startForTests>>;
let store: SearchStore;

beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
});
beforeEach(() => {
  store = new SearchStore(['projects', 'contacts'], () => {});
});
afterEach(() => store.close());
afterAll(() => server.close());

/**
 * Resolves on a failure too, so a test that expects success must check the status or the results
 * itself.
 */
const settled = (type = 'projects') => when(() => store.of(type).status !== 'loading');
const titles = (type = 'projects') => store.of(type).results.map(({display}) => display.title);
const searches = async () => (await server.requests()).filter(({path}) => path.includes('search')).length;

test('fast typing sends one search for each type, with the final text', async () => {
  const before = await searches();
  for (const text of ['h', 'ho', 'hol', 'hollis']) store.searchTermChanged(text);
  expect(store.statusOf()).toBe('loading');
  await settled();
  await settled('contacts');
  expect(titles()).toEqual(['Hollis & June']);
  expect((await searches()) - before).toBe(2);
});

test('the response to an older search is ignored, even if the text is the same', async () => {
  const asked = vi.spyOn(SearchController, 'search');
  await server.delayNext('search_all/events', 300);
  store.newSearch();
  store.newSearch();
  await settled();
  // The next page is loaded while the older response is still delayed. If that response were
  // accepted, it would replace both pages with one.
  store.getMoreResults('projects');
  await when(() => store.of('projects').moreStatus === 'ready');
  const shown = titles();

  // The first recorded call is the older search for projects, because the store searches its types
  // in order.
  await asked.mock.results[0].value;
  expect(titles()).toEqual(shown);
  expect(shown).toHaveLength(40);
});

test("a failed search isn't shown as an empty result, and the member can load it later", async () => {
  await server.failNext('search_all/events');
  store.newSearch();
  await settled();
  expect(store.statusOf(['projects'])).toBe('failed');
  store.searchAgain('projects');
  await settled();
  const {totalResults, results} = store.of('projects');

  await server.failNext('search_all/events');
  store.getMoreResults('projects');
  await when(() => store.of('projects').moreStatus === 'failed');
  expect(store.of('projects')).toMatchObject({totalResults, results});
  // Each round waits until the list has grown, because a call made while a page is loading does
  // nothing.
  while (titles().length < totalResults) {
    const {length} = titles();
    store.getMoreResults('projects');
    await when(() => titles().length > length);
  }
  expect(new Set(store.of('projects').results.map(({id}) => id)).size).toBe(totalResults);
});

test('a changed project is updated at its place in the results, even while the next page is loading', async () => {
  store.newSearch();
  await settled();
  await settled('contacts');
  const before = titles();
  const changed = store.of('projects').results[10];
  const member = await server.signIn();
  await member.put(`events/${changed.eventId}`, {event_name: 'Renamed'}); // this moves the project to the top
  await member.delete(`workspaces/${projectId('Nadia & Owen')}`);

  // Calls recorded by an earlier test could otherwise be awaited as well.
  const asked = vi.spyOn(SearchController, 'search').mockClear();
  await server.failNext('search_all/events');
  store.renew();
  await Promise.all(asked.mock.results.map(({value}) => value));
  expect([titles(), store.statusOf()]).toEqual([before, 'ready']);

  await server.delayNext('search_all/events', 100);
  // The delayed first renewal becomes obsolete with the second one, which waits for the page
  // requested in between and then fetches all the rows again.
  store.renew();
  store.getMoreResults('projects');
  store.renew();
  await when(() => titles().includes('Renamed'));
  const {results, totalResults} = store.of('projects');
  // The first page had 20 titles and one project was deleted, so 19 remain, with the renamed one
  // in its old place instead of at the top.
  expect(titles().slice(0, 19)).toEqual(
    before.filter(title => title !== 'Nadia & Owen').map(title => (title === before[10] ? 'Renamed' : title)),
  );
  expect(new Set(results.map(({id}) => id)).size).toBe(totalResults);
});
