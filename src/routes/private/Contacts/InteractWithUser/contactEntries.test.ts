/*
 * Tests the rules of the contact form without rendering it: which entries are rejected, what a
 * save changes and which role it keeps. The cases start from `entriesOf`, as blank or prefilled
 * forms do.
 */
import {describe, expect, test} from 'vitest';
import {contactOf, entriesOf, validate} from './contactEntries';

const known = {id: 'ada', fullName: 'Ada Byron', email: 'ada@demo.example', company: {companyName: 'Engines'}};

describe('the contact form', () => {
  // Starts from blank entries and returns just the names of the wrong fields. Their order matters
  // to `toEqual`, and is the order in which `validate` sets them.
  const errorsOf = (changes: object, isCompanyNeeded = false) =>
    Object.keys(validate({...entriesOf({}), ...changes}, {ownEmail: 'me@demo.example', isCompanyNeeded}));
  const person = {fullName: 'Ada', email: 'ada@demo.example'};

  // "Al" has 2 characters where 3 are needed. A website alone counts as a started company, so both
  // its name and type are reported.
  test.each([
    ['no entries', {}, ['fullName', 'email']],
    ['a name that is too short', {...person, fullName: 'Al'}, ['fullName']],
    ["the member's own email address", {...person, email: 'me@demo.example'}, ['email']],
    ['an invalid email address', {...person, email: 'ada@demo'}, ['email']],
    ['a client without a company', person, []],
    ['an incomplete company', {...person, websiteUrl: 'engines.example'}, ['companyName', 'companyTypeName']],
    ['a complete company', {...person, companyName: 'Engines', companyTypeName: 'Florist'}, []],
  ])('checks %s', (_what, entries, wrong) => expect(errorsOf(entries)).toEqual(wrong));

  test('needs a company for a collaborator', () =>
    expect(errorsOf(person, true)).toEqual(['companyName', 'companyTypeName']));
});

test('saving a contact only replaces the fields that the member has changed', () => {
  // The address was missing and its entry is still '', so it must not turn up in the result.
  const entries = {...entriesOf(known), phoneNumber: '555', websiteUrl: 'engines.example'};
  expect(contactOf(entries, known, 'Collaborator')).toEqual({
    ...known,
    phoneNumber: '555',
    company: {companyName: 'Engines', websiteUrl: 'engines.example'},
    systemUserType: 'vendor',
  });
});

test.each([
  [{}, 'client'],
  [{systemUserType: 'vendor'}, 'vendor'],
  [{isClient: () => false}, 'vendor'],
  [{isClient: () => true}, 'client'],
])('editing a contact with %o keeps their role: %s', (facts, kind) => {
  // No type is passed below, so the role has to come from the contact itself.
  const contact = {...known, ...facts};
  expect(contactOf(entriesOf(contact), contact, undefined).systemUserType).toBe(kind);
});
