/*
 * Finds a kind of post by type, such as 'collaboration'.
 */
import {ISO_TYPES} from './ISO_TYPES';
import {mapEnumToObject} from './mapEnumToObject';

export const ISO_TYPES_MAP = mapEnumToObject(ISO_TYPES, 'type');
