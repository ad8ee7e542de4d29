import {WORDS} from '../../../../bridge/FORGET_SESSION';
import {handedOver} from '../api';
import {currentMember} from '../member';
import type {RenderContext} from '../render/RenderContext';

export type Typed = Parameters<RenderContext['type']>[0];

/**
 * `sent` is the text of the last request. If there was no response, the server may have it all the same: it recognizes
 * the request by the id `sending`. `window` is the id of the browser window in which the text was typed.
 */
export type UnsavedText = Typed & {file: string; window?: string; sent?: string; sending?: string};

export const newName = () => crypto.getRandomValues(new Uint32Array(2)).join('-');

export const ownWindow = newName();

/** Browsers support locks only on secure origins. */
const {locks} = navigator as {locks?: LockManager};
let hasLock = false;

/** A page that was just closed may take a moment to release its lock. */
const LOCK_TIMEOUT_MS = 2000;

const placeOf = (file: string, ...rest: string[]) => WORDS + [currentMember().user._id, file, ...rest].join(' ');
const ownPlace = ({file, blockId, field}: UnsavedText) => placeOf(file, blockId, field, ownWindow);

/** After a logout, unsaved text must not be stored any more. */
const isSignedIn = () => handedOver().QN_CURR_USER?._id === currentMember().user._id;

/** Locks this window's unsaved text until the page is closed, so that other windows don't take it over. */
function lockWindow() {
  if (!hasLock) void locks?.request(ownWindow, () => new Promise(() => {}));
  hasLock = true;
}

/** Stores unsaved text, because the system may close the page at any time. */
export function storeUnsavedText(words: UnsavedText) {
  if (!isSignedIn()) return;
  lockWindow();
  try {
    localStorage.setItem(ownPlace(words), JSON.stringify(words));
  } catch {
    // If the storage is full, the text is only kept in memory.
  }
}

export const removeUnsavedText = (words: UnsavedText) => localStorage.removeItem(ownPlace(words));

/** Takes over the unsaved text of a file from pages that were closed. */
export async function takeUnsavedText(file: string, take: (words: UnsavedText) => void) {
  const places = Object.keys(localStorage).filter(key => key.startsWith(`${placeOf(file)} `));
  const takeFrom = async (place: string) => {
    const itsWindow = String(place.split(' ').at(-1));
    if (itsWindow === ownWindow) return;
    const takeOver = () => {
      const left = localStorage.getItem(place); // another window may have been faster
      if (left) take(JSON.parse(left));
      localStorage.removeItem(place);
    };
    if (!locks) return takeOver();
    await locks.request(itsWindow, {signal: AbortSignal.timeout(LOCK_TIMEOUT_MS)}, takeOver).catch(() => {});
  };
  await Promise.all(places.map(takeFrom));
}
