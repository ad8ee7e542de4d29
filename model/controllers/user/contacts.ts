/*
 * Saves contacts on the server and looks up people there, translating between the app's camel case
 * keys and the server's snake case keys. A saved contact also becomes an entity in
 * `NonRealmUserManager`, while the lookups return plain fields and store nothing.
 */
import {Log} from '@/core/Log';
import {SearchService} from '@/core/SearchService';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {createContactOnce} from './createContactOnce';
import {ownId} from './ownId';

const MIN_TERM_LENGTH = 3;

export type ContactFields = Record<string, unknown>;

export async function createOrUpdateUser(contact: ContactFields) {
  try {
    const fields = organiseUserFieldsBeforePost(contact);
    // Without an `_id` the contact is new, and `createContactOnce` guards against a duplicate.
    const response = await (fields._id ? UserService.createOrUpdateUser(fields) : createContactOnce(fields));
    // `contact_id` comes after the spread, so the outer `_id` of the response wins over a
    // `contact_id` in the user record.
    return NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, {
      ...(response.user as RawRecord),
      contact_id: response._id,
    });
  } catch (error) {
    Log.log('error creating user: ', error);
    throw error;
  }
}

/** The keys are those of the server, and empty texts become null. */
export function organiseUserFieldsBeforePost(contact: ContactFields) {
  // The id moves to `_id`: {id: '7', notes: ''} becomes {notes: null, _id: '7'}. An empty id is
  // dropped, which makes the contact a new one.
  const {id, ...fields} = toSnakeCaseKeys<ContactFields>(contact);
  return emptyTextsToNull(id ? {...fields, _id: id} : fields) as ContactFields;
}

/**
 * Goes down into nested lists and objects. Numbers, booleans and undefined pass through unchanged.
 */
function emptyTextsToNull(value: unknown): unknown {
  if (value === '') return null;
  if (Array.isArray(value)) return value.map(emptyTextsToNull);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, held]) => [key, emptyTextsToNull(held)]));
}

export async function getUsersByKey(term: string) {
  if (!term || term.length < MIN_TERM_LENGTH) return [];
  const hits = (await SearchService.getUsersByKey({term})) as {properties: unknown}[];
  return hits.map(({properties}) => toCamelCaseKeys<ContactFields>(properties));
}

export async function getUserDetails(text: string) {
  const response = await UserService.getUserDetails(ownId(), text);
  // Only the first hit counts. Without one, the result is undefined.
  const [hit] = (response.data ?? []) as {user: unknown}[];
  return hit && toCamelCaseKeys<ContactFields>(hit.user);
}
