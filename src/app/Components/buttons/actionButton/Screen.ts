/*
 * Passes on one screen-size flag, which the button styles read.
 */
import {SCREEN} from '@/constants/AppConstants/SCREEN';

export const Screen = {IS_IPHONE_MINI: SCREEN._IS_IPHONE_5};
