import type {SeenRequest, StubbedResponse} from './http/testEndpoints';
import type {OutboxMessage} from './records/outbox';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from './seed/demoSignIn';
import {type StartOptions, startServer} from './start';
import {untilAtRest} from './untilAtRest';

// biome-ignore lint/suspicious/noExplicitAny: a test reads what it expects the answer to hold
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
    /** Has a pending task done and asks until it is over. */
    async runTask(task_type: string, task_data: object): Promise<Body> {
      const {body} = await calls.post('client_pending_task', {task_type, task_data});
      let task: Body;
      do [task] = (await calls.get('client_pending_tasks', {'task_ids[]': body.task_id})).body;
      while (task.pending_task_state === 'running');
      return task;
    },
  };
}

/** The real service for one test file: in memory, on a free port, with the demo company and the doors for tests. */
export async function startForTests(options: StartOptions = {}) {
  const {url, close} = await startServer({dataFolder: 'memory', isTest: true, ...options});
  const anyone = callsOf(url);
  const decide = (next: StubbedResponse) => anyone.post('/test/next', next);
  /** With a wrong path a test tries nothing, and may be green all the same. */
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

    /** Signs a demo member in; the answer calls in their name. */
    async signIn(member: DemoMember | (string & {}) = 'owner') {
      const email = member.includes('@') ? member : demoEmail(member as DemoMember);
      const {body} = await anyone.post('users/tokens', {email, password: DEMO_PASSWORD});
      const headers = {'QN-Api-Auth-Token': body.authentication_token, 'QN-Api-User-Id': body._id};
      return {id: body._id as string, user: body, headers, ...callsOf(url, headers)};
    },

    /** Makes the app's own code, when the test loads it, talk to this service. */
    async connectApp() {
      const [{buildConfiguration}, {configurationFor}] = await Promise.all([
        import('@/platform/buildConfiguration'),
        import('@/platform/buildConfiguration/builtIn'),
      ]);
      Object.assign(buildConfiguration, configurationFor(url, false));
    },

    /** The same, with a demo member's session kept as after a login. */
    async signInApp(member: DemoMember = 'owner') {
      await this.connectApp();
      const signedIn = await this.signIn(member);
      const {AuthController} = await import('@/core/AuthController');
      await AuthController.onNativeLogin(signedIn.user);
      await AuthController.keepLogin();
      return signedIn;
    },

    /** Node sends no cookies. From here on they are kept and sent as on a device; answers the jar. */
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

    /** Lets the next calls of a path fail; see `StubbedResponse` for what else can be decided. */
    failNext: (path: string, status = 503, next: Partial<StubbedResponse> = {}) =>
      decide({path, status, body: {error_type: 'QNServerError', error_message: 'Out of order'}, ...next}),
    delayNext: (path: string, delay_ms: number, next: Partial<StubbedResponse> = {}) =>
      decide({path, delay_ms, ...next}),
    dropNext: (path: string, next: Partial<StubbedResponse> = {}) => decide({path, drop: true, ...next}),

    /** Does something while the next call of a path is on its way. */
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
    /** Puts every member into a group of an experiment, such as `{variant: 'default'}`. */
    chooseGroup: (name: string, group: object) => anyone.post('/test/experiment', {name, group}),
    /** Begins anew, once what the last test has left running is over: it would reach into the next one. */
    async reset() {
      await untilAtRest();
      await warnAboutUnusedStubs();
      await anyone.post('/test/reset');
    },
    /** What came in, without the reports that the app sends to outside services when it finds the time. */
    async requests(): Promise<SeenRequest[]> {
      const {body} = await anyone.get('/test/requests');
      return body.filter(({path}: SeenRequest) => !path.startsWith('/outside/'));
    },
    outbox: async (): Promise<OutboxMessage[]> => (await anyone.get('/test/outbox')).body,
    outside: async (service: string): Promise<Body[]> => (await anyone.get(`/test/outside/${service}`)).body,
  };
}
