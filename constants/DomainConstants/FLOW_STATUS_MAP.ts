/*
 * Finds the badge text and colours by status, such as 'in_progress'.
 */
import {FLOW_STATUS} from './FLOW_STATUS';
import {mapEnumToObject} from './mapEnumToObject';

export const FLOW_STATUS_MAP = mapEnumToObject(FLOW_STATUS, 'key');
