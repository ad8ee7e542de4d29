/*
 * Sends requests to a small Hono app in memory and checks which responses `compressResponses`
 * packs, and that a cancelled read does no harm.
 */
import {Hono} from 'hono';
import {expect, test} from 'vitest';
import {compressResponses} from './compressResponses';

/**
 * Random digits compress badly, so this list stays large even when packed and a reader can stop in
 * the middle of it.
 */
const numbers = Array.from({length: 30_000}, () => Math.random());
const app = new Hono()
  .use(compressResponses)
  .get('/numbers', context => context.json(numbers))
  .get('/one', context => context.json(numbers[0]));

const ask = async (path: string, encoding = 'gzip') =>
  (await app.request(path, {headers: {'Accept-Encoding': encoding}})) as Response & {body: ReadableStream};

test('a long response is compressed if the client accepts gzip', async () => {
  const response = await ask('/numbers', 'gzip, br');
  expect(response.headers.get('Content-Encoding')).toBe('gzip');
  expect(await new Response(response.body.pipeThrough(new DecompressionStream('gzip'))).json()).toEqual(numbers);

  // `app.request` doesn't unpack anything, so `json()` would fail on a compressed body. One number
  // is far shorter than the 1024 bytes from which packing starts.
  expect(await (await ask('/numbers', 'identity')).json()).toEqual(numbers);
  expect(await (await ask('/one')).json()).toEqual(numbers[0]);
});

test('the server goes on when a client disconnects in the middle of a response', async () => {
  for (let round = 0; round < 20; round++) {
    const reader = (await ask('/numbers')).body.getReader();
    await new Promise(resolve => setTimeout(resolve, 5)); // until more data is waiting than was read
    await reader.read();
    await reader.cancel();
  }
  expect((await ask('/one')).status).toBe(200);
});
