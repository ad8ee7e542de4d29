/*
 * Finds a currency row by its lower-case code, such as 'usd'.
 */
import {CURRENCIES} from './CURRENCIES';
import {mapEnumToObject} from './mapEnumToObject';

export const CURRENCIES_BY_CODE = mapEnumToObject(CURRENCIES, 'code');
