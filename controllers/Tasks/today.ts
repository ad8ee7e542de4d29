import {printDate} from '@/core/date/printDate';

/** The member's day, as the calls about tasks carry it. */
export const today = () => printDate(new Date(), 'MM/DD/YYYY');
