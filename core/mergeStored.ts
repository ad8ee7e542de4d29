import {mergeWith} from 'es-toolkit/object/mergeWith';
import {storage} from '@/platform/storage';

/** An array replaces the stored one. */
const replaceLists = (_held: unknown, given: unknown) => (Array.isArray(given) ? given : undefined);

/** Without a pause between reading and writing, two changes can't overwrite each other's fields. */
export function mergeStored(key: string, changes: object) {
  const held = JSON.parse(storage.getItem(key) || '{}');
  storage.setItem(key, JSON.stringify(mergeWith(held, changes, replaceLists)));
}
