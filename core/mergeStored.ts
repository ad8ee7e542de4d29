import {mergeWith} from 'es-toolkit/object/mergeWith';
import {storage} from '@/platform/storage';

/** A list takes the place of the stored one. */
const replaceLists = (_held: unknown, given: unknown) => (Array.isArray(given) ? given : undefined);

/** Reads and writes in one go, so that two changes at the same time don't lose each other's fields. */
export function mergeStored(key: string, changes: object) {
  const held = JSON.parse(storage.getItem(key) || '{}');
  storage.setItem(key, JSON.stringify(mergeWith(held, changes, replaceLists)));
}
