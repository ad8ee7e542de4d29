const TIME_LIMIT_IN_MS = 15_000;

interface Question {
  headers?: Record<string, string>;
  /** JSON text; with one the question is a POST. */
  body?: string;
  /** Lets the request outlive the page. */
  isLast?: boolean;
}

/** One request to an outside service, without the app's cookies. Rejects when there is no answer in time. */
export async function ask(address: string, {headers, body, isLast}: Question = {}) {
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

export async function askForJson<Answer>(address: string, question?: Question): Promise<Answer> {
  const answer = await ask(address, question);
  if (!answer.ok) throw new Error(`An outside service answered ${answer.status}`);
  return answer.json();
}
