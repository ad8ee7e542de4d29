/*
 * Renames keys with toSnakeCase; T is asserted, not checked at runtime.
 */
import {mapKeys} from './mapKeys';
import {toSnakeCase} from './toSnakeCase';

export const toSnakeCaseKeys = <T = unknown>(value: unknown) => mapKeys(value, toSnakeCase) as T;
