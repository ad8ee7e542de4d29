/*
 * Checks which vendor types a typed search finds: word order, letter case, characters special to
 * regular expressions, blank input and the two separate lists of types.
 */
import {expect, test} from 'vitest';
import {COMPANY_TYPE_CHOICES, VENDOR_TYPE_CHOICES, vendorTypesFor} from './vendorTypeChoices';

// "design web" finds nothing because words must appear in the typed order. The "(" case checks
// that the typed text is escaped, as a bare bracket would make an invalid pattern.
test.each([
  ['ph bo', ['Photo Booth']],
  ['WEB D', ['Web Design', 'Web Developer']],
  ['design web', []],
  ['fashion /', ['Fashion / Accessories']],
  ['fashion (', []],
])('a search for "%s" finds %j', (text, names) =>
  expect(vendorTypesFor(text).map(({displayName}) => displayName)).toEqual(names),
);

test('a search for spaces finds all types, with "Other" at the end', () => {
  // toBe compares identity, so a blank search has to return the list itself and not a filtered
  // copy.
  expect(vendorTypesFor('  ')).toBe(VENDOR_TYPE_CHOICES);
  expect(VENDOR_TYPE_CHOICES.at(-1)?.displayName).toBe('Other');
});

test('companies have other types than creative businesses', () => {
  expect(vendorTypesFor('real est', COMPANY_TYPE_CHOICES).map(({displayName}) => displayName)).toEqual(['Real Estate']);
  expect(vendorTypesFor('real est')).toEqual([]);
});
