/*
 * Picks a button height from the screen type when the module loads: 110 where SCREEN._IS_IPHONE_X
 * is true, otherwise 90.
 */
import {SCREEN} from './SCREEN';

export const BUTTON = {_SPECIAL_HEIGHT: SCREEN._IS_IPHONE_X ? 110 : 90} as const;
