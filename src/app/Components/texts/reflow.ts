import {SCREEN} from '@/constants/AppConstants/SCREEN';

const isNarrow = SCREEN._WIDTH < 375;

/** The line breaks were chosen for wider phones, and would leave single words on a line. */
export const reflow = (text: string) => (isNarrow ? text.replace(/\s*\n\s*/g, ' ') : text);
