/*
 * Finds a timezone by its `value`, not its displayed name.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {TIMEZONES} from './TIMEZONES';

export const TIMEZONES_MAP = mapEnumToObject(TIMEZONES, 'value');
