/*
 * Checks the exact wording that the profile text helpers return, mostly for missing values and for
 * the limits where the wording changes.
 */
import {expect, test} from 'vitest';
import {connectionsText, connectText, displayUrl, occupationAndPlace} from './profileTexts';

// The rows for 100 and 101 sit on either side of the limit: 100 is still shown exactly, 101
// becomes "100+".
test.each([
  [0, 'NO CONNECTIONS YET'],
  [null, 'NO CONNECTIONS YET'],
  [1, '1 CONNECTION'],
  [100, '100 CONNECTIONS'],
  [101, '100+ CONNECTIONS'],
])('a profile with %i connections shows "%s"', (count, text) => expect(connectionsText(count)).toBe(text));

// "constructor" is also a property that plain objects inherit, so this row makes sure that it
// isn't taken for a known vendor type. The last row proves that the nested location wins over the
// profile's own city.
test.each([
  [{vendorType: 'florist', cityState: 'Napa, CA'}, 'Floral Design · Napa, CA'],
  [{vendorType: 'constructor', companyTypeName: 'Falconer', city: 'Napa'}, 'Falconer · Napa'],
  [{vendorType: 'florist'}, 'Floral Design'],
  [{cityState: 'Napa, CA'}, 'Napa, CA'],
  [
    {cityState: 'Napa, CA', location: {cityState: 'Ojai, CA'}, company: {companyTypeName: 'Falconer'}},
    'Falconer · Ojai, CA',
  ],
])('the profile %j shows "%s"', (profile, text) => expect(occupationAndPlace({id: 'a', ...profile})).toBe(text));

test('a website is shown without "https://" and "www"', () => {
  expect(displayUrl('HTTPS://WWW.Quill.example/Work')).toBe('quill.example/work');
  expect(displayUrl(null)).toBe('');
});

test.each([
  ['not_connected', 'Connect with Emily'],
  ['needs_response', 'Accept Connection Request'],
  ['ignored', 'Accept Connection Request'],
  ['requested', undefined],
  ['myself', undefined],
])('for the connection status %s, the button says: %s', (status, text) =>
  expect(connectText(status, 'Emily')).toBe(text),
);
