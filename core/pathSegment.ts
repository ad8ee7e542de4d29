import {Network} from '@/constants/Network';
import type {RequestError} from './RequestError';

/** An id as one segment of a path. Ids come from links and messages too: none may turn a call to another address. */
export function pathSegment(id: string) {
  if (id && id !== '.' && id !== '..') return encodeURIComponent(id);
  const failure: RequestError = {error: Network.NETWORK_PROBLEM, details: `"${id}" is no id`};
  throw failure;
}
