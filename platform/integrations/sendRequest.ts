const TIME_LIMIT_IN_MS = 15_000;

interface RequestOptions {
  headers?: Record<string, string>;
  /** JSON text. A request with a body is a POST. */
  body?: string;
  /** The browser completes the request even if the page is closed in the meantime. */
  isLast?: boolean;
}

/** Sends no cookies of the app. Rejects when there is no response in time. */
export async function sendRequest(address: string, {headers, body, isLast}: RequestOptions = {}) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT_IN_MS);
  try {
    return await fetch(address, {
      method: body === undefined ? 'GET' : 'POST',
      headers: body === undefined ? headers : {'Content-Type': 'application/json', ...headers},
      body,
      credentials: 'omit',
      keepalive: isLast,
      signal: limit.signal,
    });
  } finally {
    clearTimeout(timer);
  }
}

export async function fetchJson<Body>(address: string, options?: RequestOptions): Promise<Body> {
  const response = await sendRequest(address, options);
  if (!response.ok) throw new Error(`An outside service responded with ${response.status}`);
  return response.json();
}
