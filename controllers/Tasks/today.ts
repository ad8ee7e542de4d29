/*
 * Gives the current day for task requests, such as 05/01/2030 for 1 May.
 */
import {formatWithPattern} from '@/core/date/formatWithPattern';

export const today = () => formatWithPattern(new Date(), 'MM/DD/YYYY');
