/*
 * Finds a vendor type by `type`; repeated types give the later row.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {VENDOR_TYPES_ORIGIN} from './VENDOR_TYPES_ORIGIN';

export const VENDOR_TYPES_ORIGIN_MAP = mapEnumToObject(VENDOR_TYPES_ORIGIN, 'type');
