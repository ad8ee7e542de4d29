/*
 * Creates the studio's contacts, each as two records: a user and a contact that links this user to
 * the studio. A single table holds the names and any special details, and the defaults are filled
 * in while seeding. Ids come from the full names, so other seed code can refer to a person by name
 * before or after the records exist.
 */
import {addContact, type Contact} from '../records/contacts';
import {namesOf, type User, users} from '../records/users';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids} from './ids';
import {imageOf} from './imageOf';

/**
 * Fields at the top level go to the user, except phone_number and address, which seedContacts
 * moves to the contact. Everything under `contact` goes to the contact only.
 */
type Details = Partial<User> & {contact?: Partial<Contact>};

/** The studio's contacts. The first ones have their own projects. */
const people: [full_name: string, details?: Details][] = [
  ['Hollis Grant', {phone_number: '+1 (415) 555-0101', address: '7 Fern Street, Oakland, CA 94607'}],
  ['June Abara', {phone_number: '+1 (415) 555-0102'}],
  ['Ruth Grant', {phone_number: '+1 (510) 555-0103', contact: {notes: 'Mother of Hollis. Pays the retainer.'}}],
  ['Nora Whitaker', {phone_number: '+1 (707) 555-0104'}],
  ['Theo Cole', {phone_number: '+1 (707) 555-0105'}],
  ['Amara Osei'],
  ['Jonas Berg', {phone_number: '+1 (628) 555-0107'}],
  ['Chidi Okafor', {phone_number: '+1 (628) 555-0108', contact: {company_name: 'Okafor & Sons', company_type: 'cake'}}],
  ['Lucia Delgado', {phone_number: '+1 (831) 555-0109'}],
  ['Petra Novak', {phone_number: '+1 (831) 555-0110'}],
  ['Milo Hart'],
  ['Emily Sato', {phone_number: '+1 (408) 555-0112'}],
  ['Camille Moreau', {phone_number: '+1 (408) 555-0113'}],
  ['Nadia Petrov', {phone_number: '+1 (669) 555-0114'}],
  ['Marco Castellano', {phone_number: '+1 (669) 555-0115'}],
  ['Rosalind Achterberg', {contact: {company_name: 'Rosewood Foundation', company_type: 'other'}}],
  ['Ingrid Lindqvist', {phone_number: '+1 (650) 555-0117'}],
  ['Daniel Hale', {phone_number: '+1 (650) 555-0118'}],
  ['Greta Brandt', {phone_number: '+1 (650) 555-0119'}],
  ['Soo-ah Kim', {phone_number: '+1 (925) 555-0120'}],
  ['Saoirse Fox', {phone_number: '+1 (925) 555-0121'}],
  ['Cher', {phone_number: '+1 (925) 555-0122'}],
  [
    'Wren Alder',
    {
      system_user_type: 'external',
      phone_number: '+1 (415) 555-0123',
      contact: {company_name: 'Alder Florals', company_type: 'florist', website_url: 'https://alderflorals.example'},
    },
  ],
  ['Otto Graves', {email: 'dead@demo.example'}],
  ['Lost Postbox', {email: 'undelivered@demo.example'}],
];

/**
 * Full names must be unique in the table, because two equal names would give one id.
 */
export const personId = (full_name: string) => idOf(`person ${full_name}`);

/**
 * Leaves out entries that set their own user type or email, here the last three, so 22 names
 * remain. Giving an ordinary client an explicit email would remove them from this list.
 */
export const clientNames = people
  .filter(([, details]) => !details?.system_user_type && !details?.email)
  .map(([full_name]) => full_name);

export function seedContacts(records: Records) {
  // The `= {}` covers entries that are only a name, which would otherwise fail to destructure. A
  // missing phone number or address becomes null.
  for (const [full_name, {contact, phone_number = null, address = null, ...details} = {}] of people) {
    const _id = personId(full_name);
    // In the email, each run of characters other than a to z turns into one dot, so a hyphen and a
    // space both separate parts. A picture is given only when the name's length divides by 3: 12
    // characters get one, 10 don't. The details are spread last so that they can replace the email
    // or user type.
    records.put(users, {
      _id,
      ...namesOf(full_name),
      email: `${full_name.toLowerCase().replace(/[^a-z]+/g, '.')}@mail.example`,
      system_user_type: 'client',
      company_ids: [],
      profile_image: full_name.length % 3 ? null : imageOf(`people/${full_name.toLowerCase().replace(/\W+/g, '-')}`),
      ...details,
    });
    // Uses the same _id as the user above, which is what ties the two records together.
    addContact(records, {
      _id: idOf(`contact ${full_name}`),
      company_id: ids.studio,
      client_id: _id,
      phone_number,
      address,
      ...contact,
    });
  }
}
