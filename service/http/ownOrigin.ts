import type {MiddlewareHandler} from 'hono';
import {forbidden} from './Refusal';

/** Stands in every record for the service's own address, which differs from caller to caller and from start to start. */
export const OWN_ORIGIN = 'https://own.invalid';

const originOf = (request: Request) => new URL(request.url).origin;

export const withoutOrigin = (text: string, request: Request) => text.replaceAll(originOf(request), OWN_ORIGIN);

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
