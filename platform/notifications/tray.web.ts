import {element} from '../pageDialog';
import type {SystemNotification} from './types';

const STYLE = `
position: fixed; top: 8px; left: 8px; right: 8px; z-index: 1000; display: grid; gap: 8px; pointer-events: none`;

const NOTICE_STYLE = `
box-sizing: border-box; width: 100%; border: 0; border-radius: 8px; padding: 12px 14px; text-align: left; color: #131416;
background: #fff; box-shadow: 0 4px 16px rgba(0,18,71,.16); font: 400 14px/18px 'proxima nova', sans-serif;
pointer-events: auto; cursor: pointer`;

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

/** A page has no system tray, so the notice lies at the top of the page. A tap opens it; an ongoing one stays. */
export function showNotice({id, title = '', body = '', progress, isOngoing}: SystemNotification, onOpen: () => void) {
  const notice = element('button', {type: 'button'});
  notice.dataset.testid = `notification.${id}`;
  notice.style.cssText = NOTICE_STYLE;
  notice.onclick = () => {
    if (!isOngoing) hideNotice(id);
    onOpen();
  };

  const heading = element('div', {}, title);
  heading.style.fontWeight = '600';
  notice.append(heading, body);
  if (progress) {
    const bar = element('progress', {max: progress.max, value: progress.current});
    bar.style.cssText = 'display:block;width:100%;margin-top:8px;accent-color:#5e30e3';
    notice.append(bar);
  }

  const shown = notices.get(id);
  if (shown) shown.replaceWith(notice);
  else openTray().append(notice);
  notices.set(id, notice);
}

/** All of them without an id. */
export function hideNotice(id?: string) {
  for (const [name, notice] of notices) {
    if (id && name !== id) continue;
    notice.remove();
    notices.delete(name);
  }
}
