/*
 * Finds a notification type by its `type` and not its numeric code.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {NOTIFICATION_TYPES} from './NOTIFICATION_TYPES';

export const NOTIFICATION_TYPES_MAP = mapEnumToObject(NOTIFICATION_TYPES, 'type');
