import type {MiddlewareHandler} from 'hono';
import {forbidden} from './HttpError';

/**
 * In stored records, this placeholder replaces the server's own origin. The real one depends on the client's connection
 * and on the port, so it is filled in for each response.
 */
export const OWN_ORIGIN = 'https://own.invalid';

/**
 * Whether the client uses https. A proxy may accept https, forward the request as http and say so in a header. Any
 * client can send this header, but it only changes the links and cookies in the response to that client.
 */
export const isSecure = ({url, headers}: Request) =>
  url.startsWith('https:') || /^https\b/i.test(headers.get('X-Forwarded-Proto') ?? '');

function originOf(request: Request) {
  const address = new URL(request.url);
  if (isSecure(request)) address.protocol = 'https:';
  return address.origin;
}

/**
 * Replaces the server's origin in a request by the placeholder. Behind an https proxy, both forms are replaced, because
 * pages and phones may still have links that begin with "http:".
 */
export const withoutOrigin = (text: string, request: Request) =>
  text.replaceAll(originOf(request), OWN_ORIGIN).replaceAll(new URL(request.url).origin, OWN_ORIGIN);

export const withOrigin = (text: string, request: Request) => text.replaceAll(OWN_ORIGIN, originOf(request));

/**
 * Refuses requests of other websites that could change something. Browsers name the website in the `Origin` header;
 * phone apps send none. GET requests pass, because browsers don't let other websites read the response. `npm run dev`
 * forwards requests with their original `Host`, so its pages count as the server's own.
 */
export const refuseOtherSites: MiddlewareHandler = async ({req}, next) => {
  const site = req.header('Origin');
  const isOwn = !site || site.split('://')[1] === new URL(req.url).host;
  if (!isOwn && req.method !== 'GET') throw forbidden('Other sites cannot use Quillnest.');
  await next();
};
