/*
 * Checks how unsent answers are stored, forgotten and restored, against a fake `localStorage` that
 * lives in a plain object. The hooks replace the storage and the page's location before each test
 * and put the real globals back afterwards. The tests store answers first, then open a view with
 * the file's current answers and look at what lands in the tab's entries.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import type {View} from '../protocol';
import {removeAnswer, restoreAnswers, storeAnswer} from './storedAnswers';

let stored: Record<string, string>;
beforeEach(() => {
  stored = {};
  const methods = {
    getItem: (key: string) => stored[key] ?? null,
    setItem(key: string, value: string) {
      stored[key] = value;
    },
    removeItem: (key: string) => delete stored[key],
  };
  // `Object.keys(localStorage)` has to list the stored keys, as it does in a browser, because old
  // answers are found that way. Without these traps it would list the three methods instead.
  const proxy = new Proxy(methods, {
    ownKeys: () => Object.keys(stored),
    getOwnPropertyDescriptor: () => ({enumerable: true, configurable: true}),
  });
  vi.stubGlobal('localStorage', proxy);
  vi.stubGlobal('location', {pathname: '/flow/day', search: ''});
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

function open(answers: Record<string, string | null>, tab: Record<string, string> = {}) {
  restoreAnswers({answers, blocks: []} as unknown as View, tab, {});
  return tab;
}

test.each([
  {now: null, found: {guests: 'Ada, Bo'}},
  // An earlier version was sent, but its response got lost.
  {now: 'Ada', known: ['', 'Ada '], found: {guests: 'Ada, Bo'}},
  {now: 'Ada, Bo, Cy, Di', found: {}}, // answered on another device
  {now: 'Ada, Bo', known: ['', 'Ada, Bo'], found: {}}, // sent, but the page was closed before the response arrived
  {now: 'Ada', known: ['Ada'], typed: ' ', found: {}},
  {now: null, later: 61, found: {}},
])('an unsent answer is restored if its writer has seen the current answer in the file: $now', given => {
  const {now, known = [''], typed = 'Ada, Bo', later = 0, found} = given;
  storeAnswer('guests', typed, known);
  storeAnswer('deleted since', typed, known);
  // The answers got their time from the real clock, so the faked one makes them 61 days old in the
  // last case, past the limit of 60.
  vi.useFakeTimers({now: Date.now() + later * 86_400_000});
  expect(open({guests: now})).toEqual(found);
  expect(open({guests: now})).toEqual(found);
  // The view doesn't contain `deleted since`, so that entry stays, next to a restored answer: 1 +
  // 1. After 61 days both are gone.
  expect(Object.keys(stored)).toHaveLength(later ? 0 : 1 + Object.keys(found).length);
});

test("answers are only restored in their own file, and don't replace those in the open tab", () => {
  storeAnswer('guests', 'Ada', ['']);
  expect(open({guests: null}, {guests: 'Bo'})).toEqual({guests: 'Bo'});
  vi.stubGlobal('location', {pathname: '/flow/album', search: ''});
  expect(open({guests: null})).toEqual({});
});

test('an answer is forgotten after it was sent, unless another tab has changed it since', () => {
  storeAnswer('guests', 'Ada, Bo', ['']);
  removeAnswer('guests', 'Ada');
  expect(open({guests: null})).toEqual({guests: 'Ada, Bo'});
  removeAnswer('guests', 'Ada, Bo');
  expect(open({guests: null})).toEqual({});
});

test('without storage, the tab still keeps its answers', () => {
  // Calling a method of null throws, as blocked storage would.
  vi.stubGlobal('localStorage', null);
  storeAnswer('guests', 'Ada', ['']);
  removeAnswer('guests', 'Ada');
  expect(open({guests: 'Bo'}, {guests: 'Ada'})).toEqual({guests: 'Ada'});
});
