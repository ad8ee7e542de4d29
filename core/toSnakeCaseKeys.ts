import {mapKeys} from './mapKeys';
import {toSnakeCase} from './toSnakeCase';

/** A copy with the server's snake_case keys at every depth. */
export const toSnakeCaseKeys = <T = unknown>(value: unknown) => mapKeys(value, toSnakeCase) as T;
