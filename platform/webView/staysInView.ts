import {links} from '../links';
import type {WebViewProps} from './types';

type Limits = Pick<WebViewProps, 'source' | 'isClosed' | 'isHttpAllowed' | 'onLeave'>;

/** HTML texts, for example emails, come from outside, and their links must not control this or other apps. */
const MAY_LEAVE_A_TEXT = /^(https?|mailto|tel):/i;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0];

/**
 * Whether a URL is a part of the page. Web views also ask before they load an iframe of the page. Its content may be
 * created by the page itself, such as a map that loads late, and then has a "data:" or "blob:" URL.
 */
const belongsTo = (page: string, url: string) =>
  /^(data|blob):/i.test(url) || (!!originOf(url) && originOf(url) === originOf(page));

/**
 * Whether the web view itself opens a link. Otherwise the system does. The package would first ask Android whether
 * there is an app for a phone number or email address, but newer versions of Android hide these apps.
 */
export function staysInView(url: string, {source, isClosed, isHttpAllowed, onLeave}: Limits) {
  if (isClosed || url === 'about:blank') return url === 'about:blank';
  const isText = 'html' in source;
  if (!isText && ((isHttpAllowed ? /^https?:/i : /^https:/i).test(url) || belongsTo(source.uri, url))) return true;
  if (!isText || MAY_LEAVE_A_TEXT.test(url)) {
    links.openURL(url).then(onLeave, () => {}); // the device may have no app for this link
  }
  return false;
}
