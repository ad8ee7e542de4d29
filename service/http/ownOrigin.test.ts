/*
 * Checks against a running service which origins may send and read. One test covers calls that
 * change something, the other the headers that would let a foreign page read an answer.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {startForTests} from '../testing';

let service: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  service = await startForTests();
});
afterAll(() => service.close());

/**
 * fetch throws when a GET has a body, so only POST gets one.
 */
const ask = (method: string, path: string, headers: Record<string, string>) =>
  fetch(service.url + path, {
    method,
    headers,
    body: method === 'POST' ? JSON.stringify({email: 'owner@demo.example'}) : undefined,
  });

test('only pages of the service itself, and phones, have somebody vouched for', async () => {
  // Without an argument no Origin is sent, as with an app on a phone.
  const vouch = async (headers = {}) => (await ask('POST', '/outside/identity', headers)).status;
  expect([await vouch(), await vouch({Origin: service.url})]).toEqual([200, 200]);
  const {port} = new URL(service.url);
  // Covers a foreign site, the opaque origin "null", the right host with a wrong port, and the
  // right port with a wrong host.
  for (const Origin of ['https://evil.example', 'null', 'http://127.0.0.1:1', `http://evil.example:${port}`]) {
    // Pairing the status with its Origin shows in a failure which one it was.
    expect([Origin, await vouch({Origin})]).toEqual([Origin, 403]);
  }
});

test('other sites are not allowed to read anything', async () => {
  const Origin = 'https://evil.example';
  const asked = {Origin, 'Access-Control-Request-Method': 'POST', 'Access-Control-Request-Headers': 'content-type'};
  for (const answer of [await ask('GET', '/api/gon', {Origin}), await ask('OPTIONS', '/api/v2/users/tokens', asked)]) {
    expect(answer.headers.get('Access-Control-Allow-Origin')).toBeNull();
  }
});
