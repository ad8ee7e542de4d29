/*
 * Checks how `placeAfter` moves the caret and how `withTyped` merges two edits of one text. A bar
 * in `before` and `now` marks the caret, so each case of the first table reads as a picture of the
 * text. The second table gives a shared starting text, a change to it and what was typed
 * meanwhile.
 */
import {expect, test} from 'vitest';
import {placeAfter, withTyped} from './changes';

// For 'Dear Oops|Ada,' the caret is at 9 with 4 shared characters behind it. The new text has 9
// characters, so the caret lands at 9 - 4 = 5.
test.each([
  {before: 'Dear Ada,|', after: 'Dear Ada,\nMara Lind', now: 'Dear Ada,|\nMara Lind'},
  {before: 'Dear |Ada,\nMara Lind', after: 'Dear Ada,', now: 'Dear |Ada,'},
  {before: 'Dear Oops|Ada,', after: 'Dear Ada,', now: 'Dear |Ada,'},
  {before: 'Dear Ada,\nOops|\nMara Lind', after: 'Dear Ada,\nMara Lind', now: 'Dear Ada,|\nMara Lind'},
  {before: 'A tem|plate\nMara Lind', after: 'Dear Ada,\nMara Lind', now: 'Dear Ada,|\nMara Lind'},
  {before: 'Dear Ada,\nOops|\nMara Lind\n', after: 'Dear Ada,\n', now: 'Dear Ada,\n|'},
  {before: 'Dear Oops|Ada,\nMara Lind\n\n', after: 'Dear Ada,\nMara Lind\n', now: 'Dear |Ada,\nMara Lind\n'},
  {before: 'De|', after: 'Dear', now: 'Dear|'},
  {before: 'Ada,\nMara|\nMara', after: 'Ada,\nMara', now: 'Ada,\nMara|'},
  {before: 'Dear Ada,\n\n|', after: 'Dear Ada,', now: 'Dear Ada,|'},
  {before: 'Dear Ada,|', after: '', now: '|'},
])('the caret in $before moves to $now', ({before, after, now}) => {
  // `before` needs exactly one bar: its index is the caret's place in the text without it.
  const place = placeAfter(before.replace('|', ''), after, before.indexOf('|'));
  expect(`${after.slice(0, place)}|${after.slice(place)}`).toBe(now);
});

// In the last case both sides change the same part, so the typed text wins.
test.each([
  {before: '<p>Hi</p>', after: '<p>Hi</p><p>Mara</p>', typed: '<p>Hi Ada</p>', now: '<p>Hi Ada</p><p>Mara</p>'},
  {before: '<p>Hi</p><p>Mara</p>', after: '<p>Hi</p>', typed: '<p>Hi Ada</p><p>Mara</p>', now: '<p>Hi Ada</p>'},
  {before: '', after: '<p>Mara</p>', typed: '<p>H</p>', now: '<p>H</p><p>Mara</p>'},
  {before: '<p>Hi Oops</p>', after: '<p>Hi </p>', typed: '<p>Hi OopsA</p>', now: '<p>Hi A</p>'},
  {before: '<p>Hi</p>', after: '', typed: '<p>Hi Ada</p>', now: '<p>Hi Ada</p>'},
])('$before, changed to $after while the member has typed $typed, becomes $now', ({before, after, typed, now}) => {
  expect(withTyped(before, after, typed)).toBe(now);
});
