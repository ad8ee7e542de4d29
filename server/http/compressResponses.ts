import {promisify} from 'node:util';
import {gzip} from 'node:zlib';
import type {MiddlewareHandler} from 'hono';

const WORTH_PACKING = 1024;

/**
 * Compresses each response as a whole: a compression stream would crash the server when the client disconnects in the
 * middle. Event streams are sent as they are, because they have no end.
 */
export const compressResponses: MiddlewareHandler = async (context, next) => {
  await next();
  const {res, req} = context;
  const isText = /json|text(?!\/event-stream)/.test(res.headers.get('Content-Type') ?? '');
  if (!isText || !res.body || res.headers.has('Content-Encoding')) return;

  context.header('Vary', 'Accept-Encoding', {append: true});
  if (!req.header('Accept-Encoding')?.includes('gzip')) return;
  const data = new Uint8Array(await res.arrayBuffer());
  const isPacked = data.length >= WORTH_PACKING;
  context.res = new Response(isPacked ? await promisify(gzip)(data) : data, res);
  if (isPacked) context.res.headers.set('Content-Encoding', 'gzip');
  context.res.headers.delete('Content-Length');
};
