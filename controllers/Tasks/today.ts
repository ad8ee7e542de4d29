import {formatWithPattern} from '@/core/date/formatWithPattern';

/** Today's date in the member's time zone, in the format for requests about tasks. */
export const today = () => formatWithPattern(new Date(), 'MM/DD/YYYY');
