import type {SeenRequest, StubbedResponse} from './http/testEndpoints';
import type {OutboxMessage} from './records/outbox';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from './seed/demoSignIn';
import {type StartOptions, startServer} from './start';
import {untilAtRest} from './untilAtRest';

// biome-ignore lint/suspicious/noExplicitAny: a test reads whatever properties it expects in the response
type Body = any;
type ApiResponse = {status: number; headers: Headers; body: Body};
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const whole = (path: string) => (path.startsWith('/') ? path : `/api/v2/${path}`);

async function call(
  url: string,
  method: Method,
  path: string,
  params: object = {},
  headers = {},
): Promise<ApiResponse> {
  const query = method === 'GET' ? `?${new URLSearchParams(params as Record<string, string>)}` : '';
  const response = await fetch(url + whole(path) + query, {
    method,
    headers: {'Content-Type': 'application/json', ...headers},
    body: method === 'GET' ? undefined : JSON.stringify(params),
  });
  const text = await response.text();
  const isJson = response.headers.get('Content-Type')?.includes('json');
  return {status: response.status, headers: response.headers, body: isJson ? JSON.parse(text) : text};
}

function callsOf(url: string, headers = {}) {
  const calls = {
    get: (path: string, params?: object) => call(url, 'GET', path, params, headers),
    post: (path: string, params?: object) => call(url, 'POST', path, params, headers),
    put: (path: string, params?: object) => call(url, 'PUT', path, params, headers),
    delete: (path: string, params?: object) => call(url, 'DELETE', path, params, headers),
  };
  return {
    ...calls,
    /** Starts a pending task and polls until it has finished or failed. */
    async runTask(task_type: string, task_data: object): Promise<Body> {
      const {body} = await calls.post('client_pending_task', {task_type, task_data});
      let task: Body;
      do [task] = (await calls.get('client_pending_tasks', {'task_ids[]': body.task_id})).body;
      while (task.pending_task_state === 'running');
      return task;
    },
  };
}

/** In memory, on a free port, with the demo company and the test endpoints. */
export async function startForTests(options: StartOptions = {}) {
  const {url, close} = await startServer({dataFolder: 'memory', isTest: true, ...options});
  const anyone = callsOf(url);
  const decide = (next: StubbedResponse) => anyone.post('/test/next', next);
  /** The path of a stub that no request has used may be wrong, and then the test may test nothing. */
  async function warnAboutUnusedStubs() {
    const {body} = await anyone.get('/test/untouched');
    if (body.length) console.warn(`A test decided about calls that never came: ${body.join(', ')}`);
  }

  return {
    url,
    async close() {
      await untilAtRest();
      await warnAboutUnusedStubs();
      await close();
    },
    ...anyone,

    async signIn(member: DemoMember | (string & {}) = 'owner') {
      const email = member.includes('@') ? member : demoEmail(member as DemoMember);
      const {body} = await anyone.post('users/tokens', {email, password: DEMO_PASSWORD});
      const headers = {'QN-Api-Auth-Token': body.authentication_token, 'QN-Api-User-Id': body._id};
      return {id: body._id as string, user: body, headers, ...callsOf(url, headers)};
    },

    /** Lets the app's own code, when a test imports it, send its requests to this server. */
    async connectApp() {
      const [{buildConfiguration}, {configurationFor}] = await Promise.all([
        import('@/platform/buildConfiguration'),
        import('@/platform/buildConfiguration/builtIn'),
      ]);
      Object.assign(buildConfiguration, configurationFor(url, false));
    },

    /** Like `connectApp`, and stores the session of a demo member in the app as after a login. */
    async signInApp(member: DemoMember = 'owner') {
      await this.connectApp();
      const signedIn = await this.signIn(member);
      const {AuthController} = await import('@/core/AuthController');
      await AuthController.onNativeLogin(signedIn.user);
      await AuthController.keepLogin();
      return signedIn;
    },

    /** Node's `fetch` ignores cookies. From now on they are stored and sent as on a device. Returns the cookie jar. */
    async keepCookies() {
      const {cookieJar} = await import('@/platform/cookies/index.node');
      const {fetch} = globalThis;
      globalThis.fetch = async (target, options) => {
        if (!String(target).startsWith(url)) return fetch(target, options);
        const headers = new Headers(options?.headers);
        headers.set('Cookie', Array.from(cookieJar, pair => pair.join('=')).join('; '));
        const response = await fetch(target, {...options, headers});
        for (const line of response.headers.getSetCookie()) {
          const [, name, value] = line.match(/^([^=]+)=([^;]*)/) ?? [];
          cookieJar.set(name, value);
        }
        return response;
      };
      return cookieJar;
    },

    /** Lets the next request to a path fail. `StubbedResponse` lists the other options. */
    failNext: (path: string, status = 503, next: Partial<StubbedResponse> = {}) =>
      decide({path, status, body: {error_type: 'QNServerError', error_message: 'Out of order'}, ...next}),
    delayNext: (path: string, delay_ms: number, next: Partial<StubbedResponse> = {}) =>
      decide({path, delay_ms, ...next}),
    dropNext: (path: string, next: Partial<StubbedResponse> = {}) => decide({path, drop: true, ...next}),

    /** Calls `happen` when the next request to a path has ended, before the app gets the response. */
    duringNext(path: string, happen: () => void) {
      const {fetch} = globalThis;
      globalThis.fetch = async (...request) => {
        if (!String(request[0]).startsWith(url + whole(path))) return fetch(...request);
        globalThis.fetch = fetch;
        return fetch(...request).finally(happen);
      };
    },

    /** Changes any record, such as `set('user', id, {is_pro: false})`. */
    set: (kind: string, _id: string, changes: object) => anyone.post('/test/set', {kind, _id, changes}),
    /** Puts all members into one group of an experiment, such as `{variant: 'default'}`. */
    chooseGroup: (name: string, group: object) => anyone.post('/test/experiment', {name, group}),
    /** Waits for requests that are still running, as they would change the new data. */
    async reset() {
      await untilAtRest();
      await warnAboutUnusedStubs();
      await anyone.post('/test/reset');
    },
    /** Without the reports to outside services, which the app sends at any time. */
    async requests(): Promise<SeenRequest[]> {
      const {body} = await anyone.get('/test/requests');
      return body.filter(({path}: SeenRequest) => !path.startsWith('/outside/'));
    },
    outbox: async (): Promise<OutboxMessage[]> => (await anyone.get('/test/outbox')).body,
    outside: async (service: string): Promise<Body[]> => (await anyone.get(`/test/outside/${service}`)).body,
  };
}
