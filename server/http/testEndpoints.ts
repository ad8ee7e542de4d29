import type {HttpBindings} from '@hono/node-server';
import {escapeRegExp} from 'es-toolkit';
import type {Context, Hono} from 'hono';
import {forgetAllSteps} from '../records/editSteps';
import {outbox} from '../records/outbox';
import type {ServerState} from '../ServerState';
import type {Entry} from '../storage/kind';
import {notFound} from './HttpError';
import {Input, type Json} from './Input';
import {withOrigin} from './ownOrigin';

export type StubbedResponse = {
  method?: string;
  /** A path without a leading slash is below "/api/v2/". A star matches any text. */
  path: string;
  /** Query parameters that the request must have, to tell apart several requests to one path. */
  query?: Record<string, string>;
  times?: number;
  /** Without a status, the endpoint itself responds after the delay. */
  status?: number;
  /** An object is sent as JSON, a text as it is. With the status 302, the text is the URL of the redirect. */
  body?: unknown;
  delay_ms?: number;
  /** Closes the connection before the endpoint runs, or "afterwards", so that only the response is lost. */
  drop?: boolean | 'afterwards';
};

export type SeenRequest = {method: string; path: string; query: Record<string, string>; body: unknown; status: number};

const isPath = (wanted: string, path: string) => {
  const whole = wanted.startsWith('/') ? wanted : `/api/v2/${wanted}`;
  return new RegExp(`^${whole.split('*').map(escapeRegExp).join('.*')}$`).test(path);
};

async function bodyOf(request: Request) {
  const text = await request.clone().text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function responseFrom({status = 200, body = {}}: StubbedResponse, context: Context) {
  const isText = typeof body === 'string';
  if (isText && status === 302) return context.redirect(body);
  const textType = isText && body.startsWith('<') ? 'text/html' : 'text/plain';
  return new Response(isText ? body : JSON.stringify(body), {
    status,
    headers: {...Object.fromEntries(context.res.headers), 'Content-Type': isText ? textType : 'application/json'},
  });
}

/** If the connection closed before the response, browsers would send the request again by themselves. */
async function breakOffResponse(response: HttpBindings['outgoing']) {
  await new Promise(resolve => response.writeHead(200, {'Content-Length': 2}).write('{', resolve));
  response.destroy();
  await new Promise(() => {}); // the connection is closed, so no response may follow
}

/** With these endpoints, tests read the received requests and make the next ones fail. */
export function addTestEndpoints(app: Hono, server: ServerState, reset: () => void) {
  const {records} = server;
  let next: StubbedResponse[] = [];
  let requests: SeenRequest[] = [];
  const untouched = new Set<StubbedResponse>();

  const takeNext = ({method, path, query}: SeenRequest) => {
    const found = next.find(
      response =>
        isPath(response.path, path) &&
        (!response.method || response.method === method) &&
        Object.entries(response.query ?? {}).every(([name, value]) => query[name] === value),
    );
    if (found) {
      found.times = (found.times ?? 1) - 1;
      untouched.delete(found);
    }
    next = next.filter(({times}) => times !== 0);
    return found;
  };

  app.use(async (context, proceed) => {
    const {method, path} = context.req;
    if (path.startsWith('/test/')) return proceed();
    const body = method === 'GET' ? undefined : await bodyOf(context.req.raw);
    const seen: SeenRequest = {method, path, query: context.req.query(), body, status: 0};
    requests.push(seen);

    const decided = takeNext(seen);
    if (decided?.delay_ms) await new Promise(resolve => setTimeout(resolve, decided.delay_ms));
    if (decided?.drop) {
      const {incoming, outgoing} = context.env as HttpBindings;
      if (decided.drop === 'afterwards') {
        await proceed();
        return breakOffResponse(outgoing);
      }
      incoming.socket.destroy();
      return context.body(null);
    }
    if (decided?.status) context.res = responseFrom(decided, context);
    else await proceed();
    seen.status = context.res.status;
  });

  app.post('/test/next', async context => {
    const decided = await context.req.json<StubbedResponse>();
    next.push(decided);
    untouched.add(decided);
    return context.json({});
  });
  app.post('/test/set', async context => {
    const sent = new Input(await context.req.json<Json>());
    const kind = {name: sent.text('kind'), indexes: []};
    if (!/^\w+$/.test(kind.name) || !records.get(kind, sent.text('_id'))) throw notFound('This record');
    return context.json(records.change<Entry>(kind, sent.text('_id'), sent.record('changes')));
  });
  app.post('/test/experiment', async context => {
    const sent = new Input(await context.req.json<Json>());
    server.experiments.set(sent.text('name'), sent.record('group'));
    return context.json({});
  });
  /** The stubbed responses that no request has used. */
  app.get('/test/untouched', context => context.json(Array.from(untouched, ({path}) => path)));
  app.get('/test/requests', context => context.json(requests));
  app.get('/test/outbox', context =>
    context.json(JSON.parse(withOrigin(JSON.stringify(records.all(outbox)), context.req.raw))),
  );
  app.get('/test/outside/:service', context => context.json(server.outside.of(context.req.param('service'))));
  app.post('/test/reset', context => {
    next = [];
    untouched.clear();
    requests = [];
    server.outside.clear();
    server.experiments.clear();
    server.failedAttempts.forgetAll();
    forgetAllSteps(records);
    reset();
    return context.json({});
  });
}
