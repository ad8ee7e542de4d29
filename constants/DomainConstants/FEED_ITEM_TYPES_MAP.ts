/*
 * Finds a row by `type`; keying by `cd` would drop code 0.
 */
import {FEED_ITEM_TYPES} from './FEED_ITEM_TYPES';
import {mapEnumToObject} from './mapEnumToObject';

export const FEED_ITEM_TYPES_MAP = mapEnumToObject(FEED_ITEM_TYPES, 'type');
