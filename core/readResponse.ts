import type {ErrorDetails} from './RequestError';

const contentTypeOf = (response: Response) => response.headers.get('content-type');

/** On phones, an interrupted response ends without an error. It's only noticed by its incomplete JSON. */
const isBrokenOff = (response: Response, text: string) =>
  contentTypeOf(response)?.startsWith('application/json') && /^\s*[{[]/.test(text);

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

/** Rejects if the response is neither JSON nor a known kind of error page. */
export async function readError(response: Response): Promise<ErrorDetails> {
  const code = response.status;
  const contentType = contentTypeOf(response);

  if (contentType?.startsWith('text/html')) return {code, message: {error_message: 'got bad api response'}};
  if (code === 503 && (!contentType || contentType.startsWith('text/plain'))) {
    return {code, message: 'Server error, please wait several minutes and try again'};
  }
  const {error_type, error_message, error_data} = (await response.json()) ?? {};
  return {code, type: error_type, message: error_message, errorData: error_data};
}
