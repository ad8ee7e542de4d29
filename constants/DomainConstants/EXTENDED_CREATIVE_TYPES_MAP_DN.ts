/*
 * Finds a creative type by its label; 'Virtual Assistant' gives the later row.
 */
import {EXTENDED_CREATIVE_TYPES} from './EXTENDED_CREATIVE_TYPES';
import {mapEnumToObject} from './mapEnumToObject';

export const EXTENDED_CREATIVE_TYPES_MAP_DN = mapEnumToObject(EXTENDED_CREATIVE_TYPES, 'displayName');
