/*
 * Runs against one server that all tests share and that is reset before each of them. The tests go
 * through HTTP alone: they sign in or fetch the page, then check statuses, headers and the
 * messages that commands return.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {smartFileId} from '../seed/smartFiles';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(() => server.reset());
afterAll(() => server.close());

test("a page that is opened with a session keeps it in a cookie, which only the page's own URLs accept", async () => {
  const owner = await server.signIn();
  const {headers, status} = await owner.post('/page_session');
  expect(status).toBe(204);
  // Only the name and value go back. The attributes after the first semicolon aren't part of a
  // Cookie header.
  const Cookie = headers.get('Set-Cookie')?.split(';')[0] ?? '';

  // This fetch sends the cookie to whatever path it is given, so the 401 below has to come from
  // the server. Redirects stay manual so that Location can be read.
  const asPage = (path: string) => fetch(server.url + path, {headers: {Cookie}, redirect: 'manual'});
  expect((await asPage('/app/api/me')).status).toBe(200);
  expect((await asPage('/api/v2/tasks')).status).toBe(401);
  expect((await asPage('/token_login?url=app/pipeline')).headers.get('Location')).toBe('/app/pipeline');
  // The last address starts with "app/" but climbs out of it, so comparing the prefix wouldn't be
  // enough.
  for (const url of ['//elsewhere.test/app/', 'https://elsewhere.test/app/', 'flow/1', 'app/../test/outbox']) {
    expect([url, (await asPage(`/token_login?url=${encodeURIComponent(url)}`)).status]).toEqual([url, 404]);
  }

  await owner.delete('users/tokens', {email: owner.user.email});
  expect((await asPage('/app/api/me')).status).toBe(401);
});

test('the page comes with its scripts', async () => {
  const page = await server.get('/app/native');
  expect(page.headers.get('Content-Security-Policy')).toContain("frame-ancestors 'self'");
  // The icon's "data:," address doesn't start with a slash, so it isn't requested.
  for (const [, address] of page.body.matchAll(/(?:src|href)="(\/[^"]+)"/g)) {
    expect([address, (await server.get(address)).status]).toEqual([address, 200]);
  }
});

test('a command changes the file, and an unknown one does nothing', async () => {
  const owner = await server.signIn();
  const path = `/app/api/flow/${smartFileId('Untitled draft')}/commands`;
  const send = async (eventName: string, eventData = {}) => (await owner.post(path, {eventName, eventData})).body;

  expect((await send('add_page', {pageTitle: 'The evening', afterPageId: null})).messages).toEqual([]);
  const {messages} = await send('get_pages');
  expect(messages[0]).toMatchObject({
    eventName: 'pages_list',
    eventData: {pages: [{title: 'An idea'}, {title: 'The evening'}], isDirty: true},
  });
  // Every plain object inherits `toString`, so a bare lookup by name would find a command here.
  expect((await send('toString')).messages).toEqual([]);
});
