import {Network} from '@/constants/Network';
import type {RequestError} from './RequestError';

/** Ids can also come from links and messages, and must not change which URL is requested. */
export function pathSegment(id: string) {
  if (id && id !== '.' && id !== '..') return encodeURIComponent(id);
  const failure: RequestError = {error: Network.NETWORK_PROBLEM, details: `"${id}" is no id`};
  throw failure;
}
