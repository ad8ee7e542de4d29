import {Listeners} from '../Listeners';
import {element} from '../pageDialog';
import {inPage, type PageListener, preparePage} from '../webView/pageInFrame';
import type {PersistentPage} from './types';

/** Where the page waits while no view shows it. */
const OUT_OF_SIGHT = 'position: fixed; inset: 0; visibility: hidden; pointer-events: none; z-index: -1';

const gone = new Listeners<void>();
let frame: HTMLIFrameElement | undefined;
let address: string | undefined;
/** Belongs to the view that shows the page, or showed it last. */
let listener: PageListener | undefined;
let waitingRoom: HTMLElement | undefined;
let holder: HTMLElement | undefined;

const prepare = () => preparePage(frame ?? null, () => ({...listener, onLeave: () => gone.emit()}));

function openWaitingRoom() {
  if (!waitingRoom) {
    waitingRoom = element('div', {ariaHidden: 'true'});
    waitingRoom.style.cssText = OUT_OF_SIGHT;
    document.body.append(waitingRoom);
  }
  return waitingRoom;
}

/** Where a browser can only take the page out and put it in again, the page loads anew and reports itself again. */
function move(page: HTMLIFrameElement, target: HTMLElement & {moveBefore?(node: Node, before: null): void}) {
  if (page.isConnected && target.moveBefore) return target.moveBefore(page, null);
  target.append(page);
  gone.emit();
}

function load() {
  if (!listener || !address) return;
  if (!frame) {
    frame = element('iframe', {title: 'Quillnest', onload: prepare});
    frame.style.cssText = 'border: 0; width: 100%; height: 100%';
    (holder ?? openWaitingRoom()).append(frame);
  }
  prepare();
  gone.emit();
  frame.src = address;
}

export const persistentPage: PersistentPage = {
  navigate({uri}) {
    address = uri;
    load();
  },
  injectJavaScript: script => inPage(frame ?? null, page => page.eval(script)),
  whenGone: gone.subscribe,

  /** Its listener goes, too: it may hand over the session of a member who has left. */
  destroy(lastScript) {
    if (lastScript) persistentPage.injectJavaScript(lastScript);
    frame?.remove();
    frame = undefined;
    address = undefined;
    listener = undefined;
    gone.emit();
  },
};

/** Whoever shows the page hears it. */
export function listenToPage(view: HTMLElement, given: PageListener) {
  if (holder && holder !== view) return;
  const isAwaited = !listener;
  listener = given;
  if (isAwaited) load();
}

/** Returns what takes the page out of the view again. */
export function showPageIn(view: HTMLElement) {
  holder = view;
  if (frame) move(frame, view);
  return () => {
    if (holder === view) holder = undefined;
    if (frame && view.contains(frame)) move(frame, openWaitingRoom());
    if (!frame) listener = undefined;
  };
}
