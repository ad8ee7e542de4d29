import {SCREEN} from '@/constants/AppConstants/SCREEN';

/** On small phones, the document has fewer grey lines. */
export const isShort = SCREEN._HEIGHT < 700;
