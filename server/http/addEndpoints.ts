/*
 * Registers a table of endpoints as routes and turns their results and errors into responses. For
 * each request, readCall gathers the input, authorize adds the session, caller and company unless
 * access is for anyone, and the handler gets all of it as one call. JSON leaves through
 * jsonResponse, which puts back the origin that bodyOf took out.
 */
import type {Context, Hono} from 'hono';
import {openTerms} from '../records/terms';
import type {ServerState} from '../ServerState';
import {authorize} from './authorize';
import type {Call, Endpoints} from './endpoints';
import {badRequest, HttpError} from './HttpError';
import {Input, inputOf} from './Input';
import {withOrigin, withoutOrigin} from './ownOrigin';

/** Other bodies, such as a form with a file, are read by the endpoint itself. */
async function bodyOf(request: Request) {
  // A request without a Content-Type matches ^$ and is read as text, too.
  const isText = /json|text|^$/.test(request.headers.get('Content-Type') ?? '');
  // A form isn't read here, since a body can be read only once and the endpoint still needs it.
  const text = request.method === 'GET' || !isText ? '' : await request.text();
  if (!text) return {};
  try {
    return JSON.parse(withoutOrigin(text, request));
  } catch {
    throw badRequest('The body is not JSON.');
  }
}

async function readCall(server: ServerState, context: Context) {
  const request = context.req.raw;
  const input = new Input(inputOf(context.req.queries(), await bodyOf(request)));
  delete input.all.no_cache;
  return {server, records: server.records, params: context.req.param() as Record<string, string>, input, request};
}

/** Error responses need the server's real origin, too, because they may contain values from records. */
const jsonResponse = (context: Context, body: object, status: 200 | HttpError['status'] = 200) =>
  context.body(withOrigin(JSON.stringify(body), context.req.raw), status, {'Content-Type': 'application/json'});

export function addEndpoints(app: Hono, server: ServerState, {access, table}: Endpoints) {
  for (const [name, handler] of Object.entries(table)) {
    const [method, path] = name.split(' ');
    // "GET tasks" is served at /api/v2/tasks, but a path with a leading slash is used unchanged.
    app.on(method, path.startsWith('/') ? path : `/api/v2/${path}`, async context => {
      const asked = await readCall(server, context);
      const caller = access === 'anyone' ? {} : authorize(asked, access);
      const call = {...asked, ...caller} as Call;
      const result = await handler(call);

      // Looked up after the handler, so that a request that settles the terms no longer gets the
      // header.
      if (call.caller && server.records.get(openTerms, call.caller._id)) {
        context.header('QN-TOS-Acceptance-Needed', 'true');
      }
      // A handler's own Response is passed on untouched, and one that returns nothing sends {}.
      return result instanceof Response ? result : jsonResponse(context, result ?? {});
    });
  }
}

export function errorResponse(error: Error, context: Context) {
  if (error instanceof HttpError) {
    const {status, type, message, data} = error;
    return jsonResponse(context, {error_type: type, error_message: message, error_data: data}, status);
  }
  const hasHungUp = (error as NodeJS.ErrnoException).code === 'ECONNRESET';
  // A client that closed the connection is no failure of the server and isn't logged. The details
  // of other errors go only to the log.
  if (!hasHungUp) console.error(`${context.req.method} ${context.req.path} failed`, error);
  return context.json({error_type: 'QNServerError', error_message: 'Something went wrong. Please try again.'}, 500);
}
