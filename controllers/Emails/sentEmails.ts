import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {storage} from '@/platform/storage';
import {showAgainWhenOnline} from './showAgainWhenOnline';
import {packedPlace, packTexts, unpackTexts} from './stashedDrafts';

/** The storage keys of emails that are being sent or edited at the moment. */
const onTheirWay = new Set<string>();
/** The error notices of emails that failed to send. Their buttons send the email again. */
const failures = new Map<string, Notice>();

/** Makes each storage key unique: with the same time, one email would overwrite the other. */
let lastSentAt = 0;

const prefixOf = (draftKey: string) => `${draftKey}_sent_`;

function newName(draftKey: string) {
  lastSentAt = Math.max(Date.now(), lastSentAt + 1);
  const name = prefixOf(draftKey) + lastSentAt;
  onTheirWay.add(name);
  return name;
}

/** Moves an email that is being sent to a new storage key, and returns the key. The next email can use the old one. */
export function keepSentEmail(draftKey: string, entries: readonly string[]) {
  const name = newName(draftKey);
  packTexts(name, entries);
  return name;
}

/** The composer restores this email later, like one that failed to send. */
export function placeBeside(draftKey: string) {
  const name = newName(draftKey);
  return {name, place: packedPlace(name)};
}

/** `failure` is the notice that offers to send the email again. */
export function setOnItsWay(name: string, isOnItsWay: boolean, failure?: Notice) {
  if (isOnItsWay) onTheirWay.add(name);
  else onTheirWay.delete(name);
  if (failure) failures.set(name, failure);
  else failures.delete(name);
  if (failure?.props.onRetry) {
    showAgainWhenOnline(failure, () => failures.get(name) === failure && storage.getItem(name) !== null);
  }
}

export function forgetSentEmail(name: string) {
  onTheirWay.delete(name);
  storage.removeItem(name);
}

/** Hides the email's error notice, whose button could otherwise send it a second time. */
export function takeUnsentEmailBack(draftKey: string) {
  const names = storage.getAllKeys().filter(key => key.startsWith(prefixOf(draftKey)) && !onTheirWay.has(key));
  if (!names.length) return;
  const [name] = names.sort();
  unpackTexts(name);
  failures.get(name)?.hide();
  failures.delete(name);
}
