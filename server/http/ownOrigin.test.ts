/*
 * Starts one server for all tests here and sends it real requests with chosen `Origin` and
 * `X-Forwarded-Proto` headers. The tests check which origins are refused, and that links, cookies
 * and edited text follow the protocol that the client is said to use.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import type {View} from '../page/protocol';
import {smartFileId} from '../seed/smartFiles';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

/**
 * `fetch` throws if a GET request has a body, so only POST sends one.
 */
const ask = (method: string, path: string, headers: Record<string, string>) =>
  fetch(server.url + path, {
    method,
    headers,
    body: method === 'POST' ? JSON.stringify({email: 'owner@demo.example'}) : undefined,
  });

test("only the server's own pages and phones can get a token for a social sign-in", async () => {
  const vouch = async (headers = {}) => (await ask('POST', '/outside/identity', headers)).status;
  expect([await vouch(), await vouch({Origin: server.url})]).toEqual([200, 200]);
  const {port} = new URL(server.url);
  // Each of these differs from the server's host and port: "null" has no host at all, the third
  // has the right address but port 1, and the last has the right port but another name.
  for (const Origin of ['https://evil.example', 'null', 'http://127.0.0.1:1', `http://evil.example:${port}`]) {
    expect([Origin, await vouch({Origin})]).toEqual([Origin, 403]);
  }
});

test("other websites can't read any response", async () => {
  const Origin = 'https://evil.example';
  const asked = {Origin, 'Access-Control-Request-Method': 'POST', 'Access-Control-Request-Headers': 'content-type'};
  // The GET request isn't refused, so it is the missing header that makes browsers withhold the
  // response. The OPTIONS request is the preflight that a browser sends before such a POST.
  for (const response of [
    await ask('GET', '/api/gon', {Origin}),
    await ask('OPTIONS', '/api/v2/users/tokens', asked),
  ]) {
    expect(response.headers.get('Access-Control-Allow-Origin')).toBeNull();
  }
});

// Only the start of the header counts, in upper or lower case: "HTTPS, http" means https, but
// "http, https" doesn't. An empty value leaves the protocol of the request's own URL, which is
// http here.
test.each([
  {said: 'https', isSecure: true},
  {said: 'HTTPS, http', isSecure: true},
  {said: 'http, https', isSecure: false},
  {said: '', isSecure: false},
])(
  'behind a proxy that reports "$said", links and cookies use the protocol of the client',
  async ({said, isSecure}) => {
    const proxied = {'X-Forwarded-Proto': said};
    const own = server.url.replace('http:', isSecure ? 'https:' : 'http:');
    const {qnTokenAuthentication} = await (await ask('GET', '/api/auth/providers', proxied)).json();
    expect(qnTokenAuthentication.callbackUrl).toBe(`${own}/api/auth/callback/qn-token`);

    const {headers} = await server.signIn();
    const given = [
      await ask('GET', '/api/auth/csrf', proxied),
      await ask('POST', '/page_session', {...headers, ...proxied, Origin: own}),
    ].map(response => String(response.headers.get('Set-Cookie')));
    expect(given.map(cookie => cookie.endsWith('; Secure'))).toEqual([isSecure, isSecure]);
    // Browsers accept a cookie with the `__Host-` prefix only if it is also `Secure`, so over http
    // the name must do without the prefix.
    expect(given[0].startsWith('__Host-')).toBe(isSecure);
    expect((await ask('POST', '/page_session', {...headers, ...proxied, Origin: 'https://evil.example'})).status).toBe(
      403,
    );
  },
);

test('links to the server with http or https are both recognized once the proxy reports https', async () => {
  const {headers, get} = await server.signIn();
  const flow = smartFileId('Garden wedding');
  const path = `/app/api/flow/${flow}`;
  const {blocks} = (await get(path)).body as View;
  const textIn = ({blocks}: View) => blocks.find(({type}) => type === 'text_block');
  const text = textIn({blocks} as View);
  const secure = server.url.replace('http:', 'https:');
  const before = `<p>${secure}/a</p>`; // copied from the browser's address bar
  // `textIn` returns the very object from `blocks`, so comparing by identity replaces just this
  // block and keeps the others.
  const kept = blocks.map(block => (block === text ? {...block, content: {html: before}} : block));
  await server.set('smart_file', flow, {blocks: kept});

  const value = `<p>${secure}/a ${server.url}/b</p>`; // copied from the address bar and from the page
  const typed = {blockId: text?.block_id, field: 'html', before, value};
  const response = await fetch(`${server.url}${path}/commands`, {
    method: 'POST',
    headers: {...headers, 'Content-Type': 'application/json', 'X-Forwarded-Proto': 'https'},
    body: JSON.stringify({eventName: 'edit_text', eventData: typed}),
  });
  expect(textIn((await response.json()).view)?.content?.html).toBe(`<p>${secure}/a ${secure}/b</p>`);
  // The same stored text is read without the proxy's header, so both links now begin with "http:".
  // The origin depends on the request that reads the text, not on the one that saved it.
  expect(textIn((await get(path)).body)?.content?.html).toBe(`<p>${server.url}/a ${server.url}/b</p>`);
});
