/*
 * Finds a file status by key, giving undefined for other statuses.
 */
import {FILE_STATUS} from './FILE_STATUS';
import {mapEnumToObject} from './mapEnumToObject';

export const FILE_STATUS_MAP = mapEnumToObject(FILE_STATUS, 'key');
