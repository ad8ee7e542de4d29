/** Never add the query, headers or bodies of a request, because they contain tokens and passwords. */
export type Exchange = {method: string; path: string; status: number; durationInMs: number};

const TIME_LIMIT_IN_MS = 60_000;
/** The speed of the slowest connection that must still work. */
const CHARACTERS_PER_MS = 10;

/** Large requests get more time, because the upload of an email with images can take minutes. */
const limitFor = ({body}: RequestInit) =>
  TIME_LIMIT_IN_MS + (typeof body === 'string' ? body.length / CHARACTERS_PER_MS : 0);

const listeners = new Set<(exchange: Exchange) => void>();

export function reportExchangesTo(listener: (exchange: Exchange) => void) {
  listeners.add(listener);
}

/** Sends a request and reads its response. Fails after a timeout, so that no screen waits forever. */
export async function restTransfer<Result>(
  address: string,
  request: RequestInit & {method: string},
  read: (response: Response) => Promise<Result>,
): Promise<Result> {
  const startedAt = Date.now();
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(new Error('The server did not respond in time')), limitFor(request));
  try {
    const response = await fetch(address, {...request, signal: limit.signal});
    const path = new URL(address).pathname;
    const exchange = {method: request.method, path, status: response.status, durationInMs: Date.now() - startedAt};
    for (const listener of listeners) listener(exchange);
    return await read(response);
  } finally {
    clearTimeout(timer);
  }
}
