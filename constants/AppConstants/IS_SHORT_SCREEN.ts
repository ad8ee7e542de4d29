/*
 * True when IS_IPHONE holds and the window is less than 700 points high: 667 counts as short, 700
 * and 812 don't. On other devices it is false whatever the height.
 */
import {IS_IPHONE} from '@/platform/device';
import {SCREEN} from './SCREEN';

export const IS_SHORT_SCREEN = IS_IPHONE && SCREEN._HEIGHT < 700;
