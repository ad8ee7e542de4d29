/*
 * Finds an expiration option by its value, such as 'two_weeks'.
 */
import {FILE_EXPIRATION_OPTIONS} from './FILE_EXPIRATION_OPTIONS';
import {mapEnumToObject} from './mapEnumToObject';

export const FILE_EXPIRATION_OPTIONS_BY_VALUE = mapEnumToObject(FILE_EXPIRATION_OPTIONS, 'value');
