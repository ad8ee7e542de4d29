/*
 * Finds a timezone by the name shown for it in lists.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {TIMEZONES} from './TIMEZONES';

export const TIMEZONES_BY_DISPLAY_NAME_MAP = mapEnumToObject(TIMEZONES, 'displayName');
