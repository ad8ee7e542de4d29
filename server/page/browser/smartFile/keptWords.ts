import {WORDS} from '../../../../bridge/FORGET_SESSION';
import {handedOver} from '../api';
import {currentMember} from '../member';
import type {RenderContext} from '../render/RenderContext';

/** What was typed in a field of a block, and what the file held there `before`. */
export type Typed = Parameters<RenderContext['type']>[0];

/**
 * What was `sent` may have arrived, though no answer came. By the name of its `sending` the service knows it again, and by
 * that of the `window` whose words they are.
 */
export type Words = Typed & {file: string; window?: string; sent?: string; sending?: string};

export const newName = () => crypto.getRandomValues(new Uint32Array(2)).join('-');

export const ownWindow = newName();

/** Only safe origins have them. */
const {locks} = navigator as {locks?: LockManager};
let hasLock = false;

/** A page that has just gone may take a moment to let go. */
const LOCK_TIMEOUT_MS = 2000;

const placeOf = (file: string, ...rest: string[]) => WORDS + [currentMember().user._id, file, ...rest].join(' ');
const ownPlace = ({file, blockId, field}: Words) => placeOf(file, blockId, field, ownWindow);

/** After a logout nothing is kept any more. */
const isSignedIn = () => handedOver().QN_CURR_USER?._id === currentMember().user._id;

/** For as long as this page lives: other windows leave alone what waits in it. */
function lockWindow() {
  if (!hasLock) void locks?.request(ownWindow, () => new Promise(() => {}));
  hasLock = true;
}

/** The system may end the page at any time. */
export function keepWords(words: Words) {
  if (!isSignedIn()) return;
  lockWindow();
  try {
    localStorage.setItem(ownPlace(words), JSON.stringify(words));
  } catch {
    // Where there is no room, they wait in memory alone.
  }
}

export const forgetWords = (words: Words) => localStorage.removeItem(ownPlace(words));

/** Takes over what pages that have ended could not save of a file. */
export async function takeUnsavedText(file: string, take: (words: Words) => void) {
  const places = Object.keys(localStorage).filter(key => key.startsWith(`${placeOf(file)} `));
  const takeFrom = async (place: string) => {
    const itsWindow = String(place.split(' ').at(-1));
    if (itsWindow === ownWindow) return;
    const takeOver = () => {
      const left = localStorage.getItem(place); // another window may have been quicker
      if (left) take(JSON.parse(left));
      localStorage.removeItem(place);
    };
    if (!locks) return takeOver();
    await locks.request(itsWindow, {signal: AbortSignal.timeout(LOCK_TIMEOUT_MS)}, takeOver).catch(() => {});
  };
  await Promise.all(places.map(takeFrom));
}
