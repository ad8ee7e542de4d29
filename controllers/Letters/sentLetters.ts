import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {storage} from '@/platform/storage';
import {packTexts, unpackTexts} from './draftsAside';

/** Names of the letters that are on their way at this moment. */
const onTheirWay = new Set<string>();
/** What offers to send the failed ones once more. */
const failures = new Map<string, Notice>();

/** No two letters are sent at the same time, or one would take the other's place. */
let lastSentAt = 0;

const prefixOf = (draftKey: string) => `${draftKey}_sent_`;

/** A sent letter makes room for the next one, and is kept until it has arrived. Tells its name. */
export function keepSentLetter(draftKey: string, entries: readonly string[]) {
  lastSentAt = Math.max(Date.now(), lastSentAt + 1);
  const name = prefixOf(draftKey) + lastSentAt;
  onTheirWay.add(name);
  packTexts(name, entries);
  return name;
}

/** One that has failed may be sent again. */
export function setOnItsWay(name: string, isOnItsWay: boolean, failure?: Notice) {
  if (isOnItsWay) onTheirWay.add(name);
  else onTheirWay.delete(name);
  if (failure) failures.set(name, failure);
  else failures.delete(name);
}

export function forgetSentLetter(name: string) {
  onTheirWay.delete(name);
  storage.removeItem(name);
}

/**
 * Makes a draft again of the first letter that did not go out, be it that the app was closed meanwhile. From now on the
 * composer sends it, and nothing else.
 */
export function takeUnsentLetterBack(draftKey: string) {
  const names = storage.getAllKeys().filter(key => key.startsWith(prefixOf(draftKey)) && !onTheirWay.has(key));
  if (!names.length) return;
  const [name] = names.sort();
  unpackTexts(name);
  failures.get(name)?.hide();
  failures.delete(name);
}
