import {Listeners} from '../Listeners';
import {element} from '../pageDialog';
import {inPage, type PageListener, preparePage} from '../webView/pageInFrame';
import type {PersistentPage} from './types';

const OUT_OF_SIGHT = 'position: fixed; inset: 0; visibility: hidden; pointer-events: none; z-index: -1';

const gone = new Listeners<void>();
let frame: HTMLIFrameElement | undefined;
let address: string | undefined;
/** The newest last. The newest view shows the page; when it is removed, the view before it shows the page again. */
const views = new Map<HTMLElement, PageListener>();
/** Belongs to the view that shows the page, or showed it last. */
let listener: PageListener | undefined;
let hiddenParent: HTMLElement | undefined;

const prepare = () => preparePage(frame ?? null, () => ({...listener, onLeave: () => gone.emit()}));

function getHiddenParent() {
  if (!hiddenParent) {
    hiddenParent = element('div', {ariaHidden: 'true'});
    hiddenParent.style.cssText = OUT_OF_SIGHT;
    document.body.append(hiddenParent);
  }
  return hiddenParent;
}

/** Browsers without `moveBefore` have to remove the iframe and add it again, which reloads the page. */
function move(page: HTMLIFrameElement, target: HTMLElement & {moveBefore?(node: Node, before: null): void}) {
  if (page.parentElement === target) return;
  if (page.isConnected && target.moveBefore) return target.moveBefore(page, null);
  target.append(page);
  gone.emit();
}

/** Gives the page to the newest view. */
function settle() {
  const [view, newest] = [...views].at(-1) ?? [];
  if (newest) listener = newest;
  if (frame) move(frame, view ?? getHiddenParent());
}

function load() {
  if (!listener || !address) return;
  frame ??= element('iframe', {title: 'Quillnest', onload: prepare});
  frame.style.cssText = 'border: 0; width: 100%; height: 100%';
  settle();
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

  /** The listener is removed, too, because its script may pass on the session of a member who has logged out. */
  destroy(lastScript) {
    if (lastScript) persistentPage.injectJavaScript(lastScript);
    frame?.remove();
    frame = undefined;
    address = undefined;
    listener = undefined;
    gone.emit();
  },
};

/** From now on, the page's messages go to the listener of this view. */
export function showPageIn(view: HTMLElement, given: PageListener) {
  const isAwaited = !listener;
  views.set(view, given);
  settle();
  if (isAwaited) load();
}

export function takePageFrom(view: HTMLElement) {
  views.delete(view);
  if (!frame) listener = undefined;
  settle();
}
