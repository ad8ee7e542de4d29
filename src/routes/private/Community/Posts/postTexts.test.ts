/*
 * Checks the texts that a post shows: its tags, budget, view count and links. Tag tests build a
 * real Opportunity from raw server-style fields and flatten the result to strings, so that order
 * and highlighting can be compared in one list. The other tests are tables of an input and its
 * expected text.
 */
import {expect, test} from 'vitest';
import {Opportunity} from '@/model/entities/Opportunity';
import {budgetText, splitLinks, tagsOf, viewsText} from './postTexts';

const post = (facts: object) => new Opportunity({_id: 'post', ...facts});
/**
 * Marks a highlighted tag with "!", which lets one array check both the order and the
 * highlighting.
 */
const shown = (facts: object, followed: string[] = []) =>
  tagsOf(post(facts), new Set(followed)).map(({text, isHighlighted}) => (isHighlighted ? `${text}!` : text));

test('a post first shows the types that the member follows, "Other" last, and no unknown types', () => {
  // Six types go in and five come out. "constructor" is also a property that ordinary objects
  // inherit, so its absence shows that the lookup doesn't return inherited members.
  const vendor_types = ['other', 'photographer', 'florist', 'constructor', 'dj_musician', 'cinematography'];
  expect(shown({vendor_types, location: 'Napa, CA'}, ['photographer', 'cinematography'])).toEqual([
    'Napa, CA',
    'Photographer!',
    'Videography!',
    expect.any(String),
    'Floral Design',
    'Other',
  ]);
});

test('a booked post starts with "Booked" and highlights no type; a post without location and types has no tags', () => {
  // The florist type is followed here, yet it is expected without "!" because the post is booked.
  const booked = {status: 'booked_from_community', dist_type: 'anywhere', vendor_types: ['florist']};
  expect(shown(booked, ['florist'])).toEqual(['Booked', 'All Locations', 'Floral Design']);
  expect(shown({})).toEqual([]);
});

// The last row shows that a minimum of 0 counts as no budget, even with a maximum.
test.each([
  [1000, 1500, '$1000 - $1500'],
  [5000, null, '$5000'],
  [0, 100, ''],
])('a budget from %s to %s is shown as "%s"', (minBudget, maxBudget, text) =>
  expect(budgetText({minBudget, maxBudget})).toBe(text),
);

test.each([
  [4, '4 Views'],
  [250, '250 Views'],
  [1234, '1.23k Views'],
])('a post with %s views shows "%s"', (count, text) => expect(viewsText(count)).toBe(text));

// The rows cover punctuation after an address, a missing scheme, a mail address, and dotted text
// that is no address: "6.30" ends in digits and "e.g" in a single letter.
test.each([
  ['See https://quill.example/a?b=1, please', ['See ', 'https://quill.example/a?b=1', ', please']],
  ['quill.example/june/', ['https://quill.example/june/']],
  ['Write to ann@quill.example.', ['Write to ', 'mailto:ann@quill.example', '.']],
  ['From 6.30 to 9, e.g. here', ['From 6.30 to 9, e.g. here']],
])('web and email addresses in "%s" become links', (text, pieces) =>
  expect(splitLinks(text).map(({url, text: plain}) => url ?? plain)).toEqual(pieces),
);
