import {describe, expect, test} from 'vitest';
import {contactOf, entriesOf, validate} from './contactEntries';

const known = {id: 'ada', fullName: 'Ada Byron', email: 'ada@demo.example', company: {companyName: 'Engines'}};

describe('what is wrong with a contact', () => {
  const errorsOf = (changes: object, isCompanyNeeded = false) =>
    Object.keys(validate({...entriesOf({}), ...changes}, {ownEmail: 'me@demo.example', isCompanyNeeded}));
  const person = {fullName: 'Ada', email: 'ada@demo.example'};

  test.each([
    ['nobody', {}, ['fullName', 'email']],
    ['a name too short', {...person, fullName: 'Al'}, ['fullName']],
    ["the member's own address", {...person, email: 'me@demo.example'}, ['email']],
    ['no address', {...person, email: 'ada@demo'}, ['email']],
    ['a client without a company', person, []],
    ['half a company', {...person, websiteUrl: 'engines.example'}, ['companyName', 'companyTypeName']],
    ['a whole company', {...person, companyName: 'Engines', companyTypeName: 'Florist'}, []],
  ])('%s', (_what, entries, wrong) => expect(errorsOf(entries)).toEqual(wrong));

  test('a collaborator needs a company', () =>
    expect(errorsOf(person, true)).toEqual(['companyName', 'companyTypeName']));
});

test('only what was changed is put over what is known of the person', () => {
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
])('whoever is edited stays what they are: %o', (facts, kind) => {
  const contact = {...known, ...facts};
  expect(contactOf(entriesOf(contact), contact, undefined).systemUserType).toBe(kind);
});
