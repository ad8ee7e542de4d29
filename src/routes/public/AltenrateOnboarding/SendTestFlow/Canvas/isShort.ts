import {SCREEN} from '@/constants/AppConstants/SCREEN';

/** On a small phone the document does without some of its grey lines. */
export const isShort = SCREEN._HEIGHT < 700;
