/*
 * Finds a row by `type`, since a lookup by code would skip 0.
 */
import {LOCAL_NOTIFICATION_TYPES} from './LOCAL_NOTIFICATION_TYPES';
import {mapEnumToObject} from './mapEnumToObject';

export const LOCAL_NOTIFICATION_TYPES_MAP = mapEnumToObject(LOCAL_NOTIFICATION_TYPES, 'type');
