/*
 * Checks that `send` treats a successful response as missing if its body is HTML, empty, `null` or
 * a bare string.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {send} from './api';

afterEach(() => vi.unstubAllGlobals());

test.each(['<h1>Please accept our terms</h1>', '', 'null', '"ok"'])(
  '%j instead of a record counts as no response',
  async body => {
    vi.stubGlobal('location', {origin: 'https://quillnest.example'});
    vi.stubGlobal('fetch', async () => new Response(body));
    await expect(send('/flow/1/acts', {act: 'pay'})).rejects.toThrow('didn’t get a response');
  },
);
