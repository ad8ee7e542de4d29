import {SCREEN} from '@/constants/AppConstants/SCREEN';

const isNarrow = SCREEN._WIDTH < 375;

/**
 * Removes the line breaks on narrow phones. They were chosen for wider phones, and would leave single words on a line.
 */
export const reflow = (text: string) => (isNarrow ? text.replace(/\s*\n\s*/g, ' ') : text);
