/*
 * Names HTTP methods in the upper case that requests use.
 */
import type {ValueOf} from './ValueOf';

export const HTTPMethods = {
  _GET: 'GET',
  _HEAD: 'HEAD',
  _POST: 'POST',
  _PUT: 'PUT',
  _DELETE: 'DELETE',
} as const;

export type HTTPMethods = ValueOf<typeof HTTPMethods>;
