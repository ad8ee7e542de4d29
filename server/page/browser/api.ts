const REQUEST_TIMEOUT_MS = 8000;

/** Without a `status`, there was no response. */
export class Failure extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly type?: string,
  ) {
    super(message);
  }
}

const noResponse = () => new Failure('We didn’t get a response. Please try again.');

type Handed = {QN_CURR_USER?: {_id?: string}; QN_AUTH_TOKEN?: string; QN_AUTH_USER_ID?: string};

/** Data that the app stores before the page loads. It has no token in a browser, where a cookie holds the session. */
export function handedOver(): Handed {
  try {
    return JSON.parse(localStorage.getItem('jStorage') ?? '{}') ?? {};
  } catch {
    return {};
  }
}

let company: string | undefined;

/** Returns false if the page already sends its requests for this company. */
export function nameCompany(id: string | undefined) {
  if (company === id) return false;
  company = id;
  return true;
}

function headers(): Record<string, string> {
  const {QN_AUTH_TOKEN, QN_AUTH_USER_ID = ''} = handedOver();
  const session = QN_AUTH_TOKEN && {'QN-Api-Auth-Token': QN_AUTH_TOKEN, 'QN-Api-User-Id': QN_AUTH_USER_ID};
  return {'Content-Type': 'application/json', ...(session || {})};
}

export async function call<Result>(method: 'GET' | 'POST', path: string, body?: object): Promise<Result> {
  const url = new URL(path, location.origin);
  if (company) url.searchParams.set('ctxc', company);
  const response = await fetch(url, {
    method,
    headers: headers(),
    body: body && JSON.stringify(body),
    signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS),
  }).catch(() => {
    throw noResponse();
  });
  const content = await response.json().catch(() => undefined);
  if (!response.ok)
    throw new Failure(content?.error_message ?? 'Something went wrong.', response.status, content?.error_type);
  // A gateway, or the login page of a public Wi-Fi, responds with its own HTML and a success status.
  if (typeof content !== 'object' || content === null) throw noResponse();
  return content;
}

export const get = <Result>(path: string) => call<Result>('GET', path);
export const send = <Result>(path: string, body: object) => call<Result>('POST', path, body);
