/*
 * Checks how begun answers are kept in the browser, brought back in another tab and forgotten.
 * Each test runs against an in-memory localStorage and a fixed path, both replaced before it
 * starts. The open helper plays a tab: it passes its entries to bringBackAnswers, which changes
 * them in place, and returns them for comparison.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import type {View} from '../protocol';
import {bringBackAnswers, forgetAnswer, isBegunByAny, keepAnswer} from './keptAnswers';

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
  // Cleaning up old answers goes through Object.keys(localStorage), which must list the stored
  // places and not the three methods. Object.keys skips whatever has no enumerable descriptor, and
  // a proxy may only report a key its target lacks as configurable, hence both flags.
  const proxy = new Proxy(methods, {
    ownKeys: () => Object.keys(stored),
    getOwnPropertyDescriptor: () => ({enumerable: true, configurable: true}),
  });
  vi.stubGlobal('localStorage', proxy);
  // The path is part of the key under which an answer is kept.
  vi.stubGlobal('location', {pathname: '/flow/day'});
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** What somebody finds in a new tab, or in one that holds something, once the file holds these answers. */
function open(answers: Record<string, string | null>, person?: string, tab: Record<string, string> = {}) {
  // Each question the tab already holds counts as begun while the file had no answer.
  const known = Object.fromEntries(Object.keys(tab).map(question => [question, ['']]));
  bringBackAnswers({answers, blocks: []} as unknown as View, person, {entries: tab, known});
  return tab;
}

test.each([
  {now: null, found: {guests: 'Ada, Bo'}},
  {now: 'Ada', known: ['', 'Ada '], found: {guests: 'Ada, Bo'}}, // sent before, and no answer came
  {now: 'Ada, Bo, Cy, Di', found: {}}, // sent from the desk
  {now: 'Ada, Bo', known: ['', 'Ada, Bo'], found: {}},
  {now: 'Ada', known: ['Ada'], typed: ' ', found: {}},
  {now: null, later: 61, found: {}},
])('a begun answer comes back where the file holds what its writer knew: $now', given => {
  // Unless a row says otherwise, 'Ada, Bo' was typed just now by somebody who saw no answer. Known
  // texts are trimmed before comparing, so 'Ada ' matches a standing 'Ada'; a typed blank trims to
  // nothing and is dropped.
  const {now, known = [''], typed = 'Ada, Bo', later = 0, found} = given;
  keepAnswer('petra', 'guests', typed, known);
  keepAnswer('petra', 'deleted since', typed, known);
  // 61 days is just past the 60 for which answers are kept.
  vi.useFakeTimers({now: Date.now() + later * 86_400_000});
  expect(open({guests: now}, 'petra')).toEqual(found);
  // Bringing an answer back does not remove it, so the next tab finds it too.
  expect(open({guests: now}, 'petra')).toEqual(found);
  // 'deleted since' is no question of this file, so it is never looked up and stays: two places
  // are left where guests was found, one where it was dropped. After 61 days both are gone by age.
  expect(Object.keys(stored)).toHaveLength(later ? 0 : 1 + Object.keys(found).length);
});

test('nobody finds what others have begun in the same browser', () => {
  const view = {answers: {guests: null}, blocks: []} as unknown as View;
  keepAnswer('petra', 'guests', 'Ada', ['']);
  expect([open({guests: null}, 'milo'), open({guests: null})]).toEqual([{}, {}]);
  expect([isBegunByAny(view, [{_id: 'milo'}]), isBegunByAny(view, [{_id: 'milo'}, {_id: 'petra'}])]).toEqual([
    false,
    true,
  ]);
  // The same person at another path finds nothing.
  vi.stubGlobal('location', {pathname: '/flow/album'});
  expect(open({guests: null}, 'petra')).toEqual({});
});

test('a second tab forgets what the first one has sent, and keeps what was written there since', () => {
  keepAnswer('petra', 'guests', 'Ada, Bo', ['']);
  // 'Ada' was sent, but 'Ada, Bo' is stored by now, so nothing is removed.
  forgetAnswer('petra', 'guests', 'Ada');
  expect(open({guests: 'Ada'}, 'petra', {guests: 'Ada, Bo'})).toEqual({guests: 'Ada, Bo'});
  forgetAnswer('petra', 'guests', 'Ada, Bo');
  // 'Ada' is the beginning of the standing 'Ada, Bo', which this tab did not know: it counts as
  // finished elsewhere and goes.
  expect(open({guests: 'Ada, Bo'}, 'petra', {guests: 'Ada'})).toEqual({});
  expect(open({guests: null}, 'petra', {guests: 'Ada'})).toEqual({guests: 'Ada'});
  expect(open({guests: 'Everybody'}, 'petra', {guests: 'Ada'})).toEqual({guests: 'Ada'}); // they will read of it
});

test('where nothing can be stored, the tab keeps what it holds', () => {
  // Any call on null throws, which stands for a browser that refuses storage.
  vi.stubGlobal('localStorage', null);
  keepAnswer('petra', 'guests', 'Ada', ['']);
  forgetAnswer('petra', 'guests', 'Ada');
  expect(open({guests: 'Bo'}, 'petra', {guests: 'Ada'})).toEqual({guests: 'Ada'});
});
