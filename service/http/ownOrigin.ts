/** Stands in every record for the service's own address, which differs from caller to caller and from start to start. */
export const OWN_ORIGIN = 'https://own.invalid';

const originOf = (request: Request) => new URL(request.url).origin;

export const withoutOrigin = (text: string, request: Request) => text.replaceAll(originOf(request), OWN_ORIGIN);

export const withOrigin = (text: string, request: Request) => text.replaceAll(OWN_ORIGIN, originOf(request));
