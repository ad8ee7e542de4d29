import {links} from '../links';
import type {WebViewProps} from './types';

type Limits = Pick<WebViewProps, 'source' | 'isClosed' | 'isHttpAllowed' | 'onLeave'>;

/** A stranger's text must not drive other apps, nor this one. */
const MAY_LEAVE_A_TEXT = /^(https?|mailto|tel):/i;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0];

/** Frames ask, too: what a page has made itself, such as a map that loads late, is a part of it. */
const belongsTo = (page: string, url: string) =>
  /^(data|blob):/i.test(url) || (!!originOf(url) && originOf(url) === originOf(page));

/**
 * Whether the view itself goes where a link leads; the system opens the others. The view's own way is to ask first
 * whether an app takes the call or the e-mail, and newer Androids hide those apps.
 */
export function staysInView(url: string, {source, isClosed, isHttpAllowed, onLeave}: Limits) {
  if (isClosed || url === 'about:blank') return url === 'about:blank';
  const isText = 'html' in source;
  if (!isText && ((isHttpAllowed ? /^https?:/i : /^https:/i).test(url) || belongsTo(source.uri, url))) return true;
  if (!isText || MAY_LEAVE_A_TEXT.test(url)) {
    links.openURL(url).then(onLeave, () => {}); // the app that it is for may not be there
  }
  return false;
}
