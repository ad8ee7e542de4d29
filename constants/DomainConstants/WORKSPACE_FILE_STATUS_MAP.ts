/*
 * Finds a status by `type`; a lookup by code would skip 0.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {WORKSPACE_FILE_STATUS} from './WORKSPACE_FILE_STATUS';

export const WORKSPACE_FILE_STATUS_MAP = mapEnumToObject(WORKSPACE_FILE_STATUS, 'type');
