/*
 * Tests the shared idle timeout of uploads with fake time and a fake `XMLHttpRequest`. Each
 * `HostRequest` moves from new to waiting to running to over, and whenever one ends, `next` fills
 * the free places. `outcomes` advances the clock and returns what has become of each upload, so
 * consecutive calls within a test continue from the same moment.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {startUpload as startInTests} from './index';
import {startUpload} from './index.js'; // the one of the app, not the one of unit tests

const SECOND = 1000;
const AT_ONCE = 5;

/** Sends five requests at once, like a phone. Further ones wait, without any event, until one of these has ended. */
class HostRequest {
  static all: HostRequest[] = [];
  /**
   * Each test replaces this to set how long a response to a URL takes.
   */
  static secondsFor = (_: string): number => 0;

  readonly upload: {onprogress?(event: object): void} = {};
  readonly status = 200;
  readonly responseText = '{}';
  state: 'new' | 'waiting' | 'running' | 'over' = 'new';
  private url = '';
  onload?(): void;
  onabort?(): void;
  onloadend?(): void;

  open(_: string, url: string) {
    this.url = url;
  }

  send() {
    this.state = 'waiting';
    HostRequest.all.push(this);
    HostRequest.next();
  }

  abort() {
    // A request that wasn't sent or has ended emits no further events.
    if (this.state === 'new' || this.state === 'over') return;
    this.onabort?.();
    this.end();
  }

  private static next() {
    const {all} = HostRequest;
    const free = AT_ONCE - all.filter(({state}) => state === 'running').length;
    for (const request of all.filter(({state}) => state === 'waiting').slice(0, Math.max(0, free))) request.run();
  }

  private run() {
    this.state = 'running';
    setTimeout(() => {
      // The timer still fires after an abort, and must not report a success then.
      if (this.state !== 'running') return;
      this.upload.onprogress?.({loaded: 1, total: 1});
      this.onload?.();
      this.end();
    }, HostRequest.secondsFor(this.url) * SECOND);
  }

  private end() {
    this.state = 'over';
    this.onloadend?.();
    HostRequest.next();
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('XMLHttpRequest', HostRequest);
  HostRequest.all = [];
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

async function outcomes(seconds: number, uploads: ReturnType<typeof startUpload>[]) {
  // Stays "running" until the promise settles, so unfinished uploads can be compared as well.
  const found = uploads.map(() => 'running');
  uploads.forEach(({completion}, place) => {
    completion.then(
      () => (found[place] = 'sent'),
      ({message}: Error) => (found[place] = message),
    );
  });
  await vi.advanceTimersByTimeAsync(seconds * SECOND);
  return found;
}

const HALT = 'The upload came to a halt';
const NEVER = 1e6;
const start = (...urls: string[]) => urls.map(url => startUpload({url, parts: []}));

test('twelve photos that take fifty seconds each are all uploaded', async () => {
  HostRequest.secondsFor = () => 50;
  const photos = start(...Array(12).fill('photo'));
  // Five photos end after 50 seconds, five after 100 and two after 150. Waiting ones survive
  // because the others' progress restarts the timeout.
  expect(await outcomes(151, photos)).toEqual(Array(12).fill('sent'));
});

test('an upload without a response is stopped after a minute in which no other upload makes progress', async () => {
  HostRequest.secondsFor = url => (url === 'silent' ? NEVER : 40);
  expect(await outcomes(59, start('silent'))).toEqual(['running']);
  // Starting these at second 59 restarts the timeout just before it would stop the first upload.
  const [late, calledOff, ...both] = start('photo', 'silent', 'silent', 'photo');
  setTimeout(() => calledOff.cancel(), 10 * SECOND);
  const all = [late, calledOff, ...both];
  // This ends at second 158. The last progress was at second 99, when the photos were sent, so the
  // halt is due at 159.
  expect(await outcomes(99, all)).toEqual(['sent', 'The upload was cancelled', 'running', 'sent']);
  expect(await outcomes(2, all)).toEqual(['sent', 'The upload was cancelled', HALT, 'sent']);
  // Includes the first silent upload, which isn't in `all`.
  expect(HostRequest.all.map(({state}) => state)).toEqual(Array(5).fill('over'));
});

test('in unit tests, too, an upload that is cancelled before it begins sends no request', async () => {
  const fetch = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', fetch);
  // The test uses its own file as the photo, because the file must exist to be opened.
  const photo = {path: import.meta.filename, name: 'photo', type: 'text/plain'};
  const {completion, cancel} = startInTests({url: 'photo', parts: [['file', photo]]});
  // Opening the file is asynchronous, so this runs before `fetch` could be called.
  cancel();
  await expect(completion).rejects.toThrow('aborted');
  expect(fetch).not.toHaveBeenCalled();
});

test('a response that arrives while the app is suspended counts when the app continues', async () => {
  const {setTimeout} = globalThis;
  const wakesAt = Date.now() + 120 * SECOND;
  // Imitates a suspended app: no timer fires before second 120, so the timeout of 60 seconds comes
  // far too late.
  const sleepy = (run: () => void, ms: number) => setTimeout(run, Math.max(ms, wakesAt - Date.now()));
  vi.stubGlobal('setTimeout', sleepy);
  HostRequest.secondsFor = url => (url === 'silent' ? NEVER : 121);
  const photos = start('photo', 'silent');
  // The late timeout only starts again. The photo's progress at second 121 then moves the halt to
  // 181, between the two checks.
  expect(await outcomes(180, photos)).toEqual(['sent', 'running']);
  expect(await outcomes(2, photos)).toEqual(['sent', HALT]);
});
