import {IS_SHORT_SCREEN} from './IS_SHORT_SCREEN';
import {SCREEN} from './SCREEN';

/** Width and height of the walkthrough's images, in points. */
export const WALKTHROUGH_IMAGE_RATIO = SCREEN._WIDTH * (IS_SHORT_SCREEN ? 0.6 : 0.8);
