/*
 * Renames keys with toCamelCase; T is asserted, not checked at runtime.
 */
import {mapKeys} from './mapKeys';
import {toCamelCase} from './toCamelCase';

export const toCamelCaseKeys = <T = unknown>(value: unknown) => mapKeys(value, toCamelCase) as T;
