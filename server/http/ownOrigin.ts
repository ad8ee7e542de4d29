import type {MiddlewareHandler} from 'hono';
import {forbidden} from './HttpError';

/** Stands in every record for the service's own address, which differs from caller to caller and from start to start. */
export const OWN_ORIGIN = 'https://own.invalid';

/**
 * A proxy may speak https with the caller, and hand calls on without. Anybody can say that they came through one: it
 * changes nothing but the links and cookies that they are answered with.
 */
export const isSecure = ({url, headers}: Request) =>
  url.startsWith('https:') || /^https\b/i.test(headers.get('X-Forwarded-Proto') ?? '');

function originOf(request: Request) {
  const address = new URL(request.url);
  if (isSecure(request)) address.protocol = 'https:';
  return address.origin;
}

/** Behind a proxy, pages and phones may still hold links that begin with "http:". */
export const withoutOrigin = (text: string, request: Request) =>
  text.replaceAll(originOf(request), OWN_ORIGIN).replaceAll(new URL(request.url).origin, OWN_ORIGIN);

export const withOrigin = (text: string, request: Request) => text.replaceAll(OWN_ORIGIN, originOf(request));

/**
 * Browsers name the site whose page calls, apps on a phone name none. What other sites read they are not shown; what
 * they send is refused. `npm run dev` hands calls on under its own address, so there its pages are no other site.
 */
export const refuseOtherSites: MiddlewareHandler = async ({req}, next) => {
  const site = req.header('Origin');
  const isOwn = !site || site.split('://')[1] === new URL(req.url).host;
  if (!isOwn && req.method !== 'GET') throw forbidden('Other sites cannot use Quillnest.');
  await next();
};
