/*
 * Finds a creative type by `type`; 'catering' gives the later, unsupported row.
 */
import {EXTENDED_CREATIVE_TYPES} from './EXTENDED_CREATIVE_TYPES';
import {mapEnumToObject} from './mapEnumToObject';

export const EXTENDED_CREATIVE_TYPES_MAP = mapEnumToObject(EXTENDED_CREATIVE_TYPES, 'type');
