import {mapKeys} from './mapKeys';
import {toCamelCase} from './toCamelCase';

/** A copy of server JSON with camelCase keys at every depth. */
export const toCamelCaseKeys = <T = unknown>(value: unknown) => mapKeys(value, toCamelCase) as T;
