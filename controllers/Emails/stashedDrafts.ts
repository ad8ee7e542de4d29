import {WORDS} from '@/bridge/FORGET_SESSION';
import {FORM_DRAFT, formDrafts} from '@/core/formDrafts';
import {storage} from '@/platform/storage';
import {type KeyValueStorage, OF_DEVICE} from '@/platform/storage/types';

/** The prefix of the storage keys of unsent emails. */
export const DRAFT = 'draft_';

/**
 * The prefixes of all unsaved texts. `WORDS` belongs to the web page that shows files: it shares the app's storage in a
 * browser, but not on a phone.
 */
const UNFINISHED = [DRAFT, FORM_DRAFT, WORDS];

const keyOf = (memberId: string) => `${OF_DEVICE}letters.${memberId}`;

/** Writes the copy before it deletes the original, because the app may close in between. */
function move(put: () => void, clear: () => void) {
  try {
    put();
    clear();
  } catch {
    clear(); // the storage is too small for both
    put();
  }
}

/** Moves several stored texts into one entry with the key `name`. */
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

/** Restores the texts that `packTexts` has moved. Doesn't overwrite newer texts. */
export function unpackTexts(name: string) {
  const packed = storage.getItem(name);
  if (!packed) return;
  const texts = JSON.parse(packed) as [string, string][];
  const put = () => {
    for (const [key, text] of texts) if (storage.getItem(key) === null) storage.setItem(key, text);
  };
  move(put, () => storage.removeItem(name));
}

export type TextPlace = Pick<KeyValueStorage, 'getItem' | 'setItem' | 'removeItem'>;

/** Stores all texts in one entry, in the format of `packTexts`. */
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

/** Moves the drafts to a key that outlives the session, so that the member gets them back at the next login. */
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
