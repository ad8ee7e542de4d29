import {newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {accountWithEmail} from './logins';
import {personOf, type User, usersWithEmail} from './users';

/** The texts that a business stores about a person. Requests can set each of them, and responses contain all. */
export const CONTACT_TEXTS = [
  'phone_number',
  'address',
  'notes',
  'website_url',
  'company_name',
  'company_type',
] as const;

type ContactTexts = Record<(typeof CONTACT_TEXTS)[number], string | null>;

/** What one business has stored about a person. Other businesses can neither read nor change it. */
export type Contact = Entry & ContactTexts & {company_id: string; client_id: string};

export const contacts = kind<Contact>('contact', 'company_id', 'client_id');

export const contactWith = (records: Records, company_id: string, client_id: string) =>
  records.first(contacts, {company_id, client_id});

/**
 * The person whom a business means by an email address: its own contact if there is one. Otherwise a person without an
 * account is preferred, because anyone can sign up with someone else's address. For a helper the account is preferred,
 * because only an account can open the project.
 */
export function findPerson(records: Records, company_id: string, email: string, {isHelper = false} = {}) {
  const people = usersWithEmail(records, email);
  const own = people.find(({_id}) => contactWith(records, company_id, _id));
  const account = accountWithEmail(records, email);
  return own ?? (isHelper && account ? account : (people.find(person => person._id !== account?._id) ?? account));
}

/** Contacts that were stored before a text was added to the list have no key for it. */
const textsOf = (contact: Partial<ContactTexts>) =>
  Object.fromEntries(CONTACT_TEXTS.map(key => [key, contact[key] ?? null])) as ContactTexts;

export const addContact = (records: Records, given: Partial<Contact> & Pick<Contact, 'company_id' | 'client_id'>) =>
  records.put(contacts, {
    _id: newId(),
    ...textsOf({}),
    ...given,
  });

/** For members of the same business, their own account fills the gaps. Accounts of other people are never used. */
export function waysToReach(user: User | undefined, companyId: string, contact?: Contact) {
  const colleague = user?.company_ids.includes(companyId) ? user : undefined;
  return {
    phone_number: contact?.phone_number || colleague?.phone_number || null,
    address: contact?.address || colleague?.address || null,
  };
}

export function acquaintanceOf(records: Records, user: User, companyId: string, metIn = companyId) {
  const contact = contactWith(records, companyId, user._id);
  return {
    ...personOf(records, user, metIn),
    ...(contact && textsOf(contact)),
    // After the texts: a colleague's own phone number and address take the place of empty ones.
    ...((contact || user.company_ids.includes(companyId)) && waysToReach(user, companyId, contact)),
    ...(contact && {
      contact: {_id: contact._id},
      contact_id: contact._id,
    }),
  };
}
