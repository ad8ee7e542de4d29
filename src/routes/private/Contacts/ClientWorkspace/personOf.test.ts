/*
 * Checks that a contact's latest details replace the older ones of a person, and which company is
 * shown afterwards. One table covers both sources of the company: the contact and the person's own
 * account.
 */
import {expect, test} from 'vitest';
import {withDetails} from './personOf';

const given = {
  name: 'Ada Byron',
  notes: 'Likes tea',
  company: {companyName: 'Engines'},
  getPhoneNumber: () => undefined,
};
const contact = {clientId: 'ada', firstName: 'Ada', lastName: 'Moss', notes: 'Likes coffee'};
const business = {companyName: 'Moss', companyType: 'photography'};

test.each([
  {who: 'a client without a company', isClient: true, contact, companyName: undefined},
  {who: 'a Quillnest member without a company', isClient: false, contact, companyName: 'Engines'},
  {
    who: 'a Quillnest member with another company',
    isClient: false,
    contact: {...contact, ...business},
    companyName: 'Moss',
  },
])('a sheet shows the latest details of $who', ({isClient, contact, companyName}) => {
  // `isClient` differs by case because it decides whether "Engines" survives when the contact
  // names no company.
  const shown = withDetails({...given, isClient: () => isClient}, contact);
  expect(shown).toMatchObject({name: 'Ada Moss', fullName: 'Ada Moss', notes: 'Likes coffee'});
  expect(shown.company?.companyName).toBe(companyName);
});
