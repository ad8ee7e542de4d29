/** What others may learn of a request: never its query, headers or bodies, which carry tokens and passwords. */
export type Exchange = {method: string; path: string; status: number; durationInMs: number};

const TIME_LIMIT_IN_MS = 60_000;
/** What the slowest line still carries. */
const CHARACTERS_PER_MS = 10;

/** A letter with pictures takes minutes to leave the phone. */
const limitFor = ({body}: RequestInit) =>
  TIME_LIMIT_IN_MS + (typeof body === 'string' ? body.length / CHARACTERS_PER_MS : 0);

const listeners = new Set<(exchange: Exchange) => void>();

export function reportExchangesTo(listener: (exchange: Exchange) => void) {
  listeners.add(listener);
}

/** Sends a request and reads its answer. A server that falls silent fails it, so that no screen waits for ever. */
export async function restTransfer<Result>(
  address: string,
  request: RequestInit & {method: string},
  read: (response: Response) => Promise<Result>,
): Promise<Result> {
  const startedAt = Date.now();
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(new Error('The server did not answer in time')), limitFor(request));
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
