import type {ErrorDetails} from './RequestError';

const contentTypeOf = (response: Response) => response.headers.get('content-type');

/** On phones, an answer that breaks off ends like a whole one. */
const isBrokenOff = (response: Response, text: string) =>
  contentTypeOf(response)?.startsWith('application/json') && /^\s*[{[]/.test(text);

/** What an answer of success holds: a page's text, a parsed value, or the bare text that is not JSON. */
export async function readResponse(response: Response): Promise<unknown> {
  if (response.status === 204) return {};
  const text = await response.text();
  if (contentTypeOf(response)?.startsWith('text/html')) return text;
  try {
    return JSON.parse(text) || {};
  } catch (error) {
    if (isBrokenOff(response, text)) throw error;
    return text;
  }
}

/** Why the server refused. An answer that is neither JSON nor a known kind of trouble rejects. */
export async function readError(answer: Response): Promise<ErrorDetails> {
  const code = answer.status;
  const contentType = contentTypeOf(answer);

  if (contentType?.startsWith('text/html')) return {code, message: {error_message: 'got bad api response'}};
  if (code === 503 && (!contentType || contentType.startsWith('text/plain'))) {
    return {code, message: 'Server error, please wait several minutes and try again'};
  }
  const {error_type, error_message, error_data} = (await answer.json()) ?? {};
  return {code, type: error_type, message: error_message, errorData: error_data};
}
