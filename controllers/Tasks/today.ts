import {formatWithPattern} from '@/core/date/formatWithPattern';

/** The member's day, as the calls about tasks carry it. */
export const today = () => formatWithPattern(new Date(), 'MM/DD/YYYY');
