/*
 * Collects the codes of supported notification types, keeping the order of NOTIFICATION_TYPES.
 */
import {NOTIFICATION_TYPES} from './NOTIFICATION_TYPES';

export const SUPPORTED_NOTIFICATION_TYPE_CDS = NOTIFICATION_TYPES.filter(({supported}) => supported).map(({cd}) => cd);
