/*
 * Draws notifications as elements at the top of the page, in one tray that is created when first
 * needed. `notices` maps each id to its element: showing an id again swaps the element, hiding it
 * removes the element. After both, `makeRoom` counts the upload strips in the map and shifts the
 * app by their height, so the map must be updated first.
 */
import {element} from '../pageDialog';
import type {SystemNotification} from './types';

/**
 * Clicks pass through the tray to the app; the notices that can be tapped turn them on again for
 * themselves.
 */
const STYLE = 'position: fixed; top: 0; left: 0; right: 0; z-index: 1000; pointer-events: none';

const NOTICE_STYLE = `
display: block; width: calc(100% - 16px); margin: 8px; border: 0; border-radius: 8px; padding: 12px 14px; text-align: left;
color: #131416; background: #fff; box-shadow: 0 4px 16px rgba(0,18,71,.16); font: 400 14px/18px 'proxima nova', sans-serif;
pointer-events: auto; cursor: pointer`;

const STRIP_HEIGHT = 18;
const UPLOAD_STYLE = `
height: ${STRIP_HEIGHT}px; color: #fff; font: 500 12px/${STRIP_HEIGHT}px 'proxima nova', sans-serif; text-align: center; white-space: nowrap`;
const ENDED_MS = 5000;

let tray: HTMLElement | undefined;
const notices = new Map<string, HTMLElement>();

function openTray() {
  if (!tray) {
    tray = element('div', {role: 'status'});
    tray.style.cssText = STYLE;
    document.body.append(tray);
  }
  return tray;
}

function noticeOf({id, title = '', body = '', isOngoing}: SystemNotification, onOpen: () => void) {
  const notice = element('button', {type: 'button'});
  notice.style.cssText = NOTICE_STYLE;
  notice.onclick = () => {
    if (!isOngoing) hideNotice(id);
    onOpen();
  };
  const heading = element('div', {}, title);
  heading.style.fontWeight = '600';
  notice.append(heading, body);
  return notice;
}

/** Moves the app down, so that the progress bars of uploads don't cover its titles. */
function makeRoom() {
  const app = document.getElementById('root');
  // Upload strips are divs and the other notices are buttons, so just the strips count: two of
  // them move the app down by 36 px.
  const room = STRIP_HEIGHT * [...notices.values()].filter(({localName}) => localName === 'div').length;
  if (app) Object.assign(app.style, {position: 'relative', top: `${room}px`, height: `calc(100% - ${room}px)`});
}

function uploadOf({title, body, progress}: SystemNotification) {
  const strip = element('div', {}, [title, body].filter(Boolean).join(' | '));
  // With 3 of 4 done this is 75, the percentage at which the bar changes color. A null progress
  // gives 0.
  const done = progress ? (100 * progress.current) / progress.max : 0;
  strip.style.cssText = `${UPLOAD_STYLE}; background: linear-gradient(90deg, #5e30e3 ${done}%, #001247 0)`;
  return strip;
}

/** A web page has no notification tray. For an upload, this shows a progress bar until the upload has ended. */
export function showNotice(notification: SystemNotification, onOpen: () => void) {
  const {id, progress, isOngoing} = notification;
  const isUpload = progress !== undefined;
  const notice = isUpload ? uploadOf(notification) : noticeOf(notification, onOpen);
  notice.dataset.testid = `notification.${id}`;

  const shown = notices.get(id);
  if (shown) shown.replaceWith(notice);
  else openTray().append(notice);
  notices.set(id, notice);
  makeRoom();
  // An ended upload stays for five seconds. By then a newer notice may have taken its id, and that
  // one must not be removed.
  if (isUpload && !isOngoing) setTimeout(() => notices.get(id) === notice && hideNotice(id), ENDED_MS);
}

/** Without an id, removes all notifications. */
export function hideNotice(id?: string) {
  for (const [name, notice] of notices) {
    if (id && name !== id) continue;
    notice.remove();
    notices.delete(name);
  }
  makeRoom();
}
