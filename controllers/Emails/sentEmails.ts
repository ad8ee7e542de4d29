import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {storage} from '@/platform/storage';
import {packedPlace, packTexts, unpackTexts} from './stashedDrafts';

/** Names of the letters that are on their way at this moment, or still written. */
const onTheirWay = new Set<string>();
/** What offers to send the failed ones once more. */
const failures = new Map<string, Notice>();

/** No two letters are sent at the same time, or one would take the other's place. */
let lastSentAt = 0;

const prefixOf = (draftKey: string) => `${draftKey}_sent_`;

function newName(draftKey: string) {
  lastSentAt = Math.max(Date.now(), lastSentAt + 1);
  const name = prefixOf(draftKey) + lastSentAt;
  onTheirWay.add(name);
  return name;
}

/** A sent letter makes room for the next one, and is kept until it has arrived. Tells its name. */
export function keepSentEmail(draftKey: string, entries: readonly string[]) {
  const name = newName(draftKey);
  packTexts(name, entries);
  return name;
}

/** For a letter that is written while another one lies under its key: it takes its turn like those that did not go out. */
export function placeBeside(draftKey: string) {
  const name = newName(draftKey);
  return {name, place: packedPlace(name)};
}

/** One that has failed may be sent again. */
export function setOnItsWay(name: string, isOnItsWay: boolean, failure?: Notice) {
  if (isOnItsWay) onTheirWay.add(name);
  else onTheirWay.delete(name);
  if (failure) failures.set(name, failure);
  else failures.delete(name);
}

export function forgetSentEmail(name: string) {
  onTheirWay.delete(name);
  storage.removeItem(name);
}

/**
 * Makes a draft again of the first letter that did not go out, be it that the app was closed meanwhile. From now on the
 * composer sends it, and nothing else.
 */
export function takeUnsentEmailBack(draftKey: string) {
  const names = storage.getAllKeys().filter(key => key.startsWith(prefixOf(draftKey)) && !onTheirWay.has(key));
  if (!names.length) return;
  const [name] = names.sort();
  unpackTexts(name);
  failures.get(name)?.hide();
  failures.delete(name);
}
