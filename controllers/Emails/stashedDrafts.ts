import {WORDS} from '@/bridge/FORGET_SESSION';
import {FORM_DRAFT, formDrafts} from '@/core/formDrafts';
import {storage} from '@/platform/storage';
import {type KeyValueStorage, OF_DEVICE} from '@/platform/storage/types';

/** Begins the names of all that a letter leaves in the storage until it is sent. */
export const DRAFT = 'draft_';

/** The page of files has a storage of its own on a phone, and shares the app's in a browser. */
const UNFINISHED = [DRAFT, FORM_DRAFT, WORDS];

const keyOf = (memberId: string) => `${OF_DEVICE}letters.${memberId}`;

/** The app may end at any moment, so texts leave their place after they have got another one. */
function move(put: () => void, clear: () => void) {
  try {
    put();
    clear();
  } catch {
    clear(); // there is no room for both
    put();
  }
}

/** Moves texts of the storage under one name. */
export function packTexts(name: string, keys: readonly string[]) {
  const texts = keys.map(key => [key, storage.getItem(key)]).filter(([, text]) => text);
  const put = () => {
    if (texts.length) storage.setItem(name, JSON.stringify(texts));
  };
  const clear = () => {
    for (const key of keys) storage.removeItem(key);
  };
  move(put, clear);
}

/** Puts them back where they were. What was written there since stays. */
export function unpackTexts(name: string) {
  const packed = storage.getItem(name);
  if (!packed) return;
  const texts = JSON.parse(packed) as [string, string][];
  const put = () => {
    for (const [key, text] of texts) if (storage.getItem(key) === null) storage.setItem(key, text);
  };
  move(put, () => storage.removeItem(name));
}

/** Where the texts of one letter lie. */
export type TextPlace = Pick<KeyValueStorage, 'getItem' | 'setItem' | 'removeItem'>;

/** Keeps texts under one name from the start, as `packTexts` leaves them. */
export function packedPlace(name: string): TextPlace {
  const texts = new Map<string, string>();
  const keep = () => (texts.size ? storage.setItem(name, JSON.stringify([...texts])) : storage.removeItem(name));
  return {
    getItem: key => texts.get(key) ?? null,
    setItem(key, text) {
      texts.set(key, text);
      keep();
    },
    removeItem: key => void (texts.delete(key) && keep()),
  };
}

/** The server has ended the session, which wipes the storage: the drafts wait for the member to sign in again. */
export function stashDrafts(memberId: string) {
  restoreDrafts(memberId);
  formDrafts.saveNow();
  packTexts(
    keyOf(memberId),
    storage.getAllKeys().filter(key => UNFINISHED.some(start => key.startsWith(start))),
  );
}

export const restoreDrafts = (memberId: string) => unpackTexts(keyOf(memberId));

export const clearStashedDrafts = (memberId: string) => storage.removeItem(keyOf(memberId));
