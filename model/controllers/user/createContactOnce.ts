import {createOnce} from '@/core/createOnce';
import {isRecord} from '@/core/isRecord';
import {SearchService} from '@/core/SearchService';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';

const TYPED = ['email', 'full_name', 'phone_number', 'address', 'notes'];
const TYPED_OF_COMPANY = ['company_name', 'company_type', 'website_url'];

const textIn = (record: unknown, key: string) => String((isRecord(record) && record[key]) || '').trim();

/**
 * Whether the typed name is only a part of the name that was found. If other companies know the person by a longer
 * name, the server keeps that one. If the names differ in another way, it adds the typed one to the notes.
 */
const isPartOfName = (found: unknown, typed: unknown, key: string) =>
  key === 'full_name' && textIn(found, key).toLowerCase().includes(textIn(typed, key).toLowerCase());

const holds = (found: unknown, typed: unknown, keys: string[]) =>
  keys.every(
    key =>
      textIn(found, key) === textIn(typed, key) ||
      textIn(found, 'notes').includes(textIn(typed, key)) ||
      isPartOfName(found, typed, key),
  );

/** Creates only one contact, even if the response is lost. The server accepts an email address only once. */
export const createContactOnce = (contact: RawRecord) =>
  createOnce<RawRecord>({
    name: `contact ${JSON.stringify(contact)}`,
    create: () => UserService.createOrUpdateUser(contact),
    knownIds: () => NonRealmUserManager.instance.getFilteredAll().flatMap(({contactId}) => contactId ?? []),
    async find(known) {
      const typed = {...contact, email: textIn(contact, 'email').toLowerCase()};
      const hits = await SearchService.getUsersByKey({term: typed.email});
      const user = hits
        .map(({properties}) => properties)
        .find(person => holds(person, typed, TYPED) && holds(person.company, contact.company, TYPED_OF_COMPANY));
      const id = String(user?.contact_id);
      return user && !known.has(id) ? {_id: id, user} : undefined;
    },
  });
