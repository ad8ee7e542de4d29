import {SCREEN} from '@/constants/AppConstants/SCREEN';

const isNarrow = SCREEN._WIDTH < 375;

/** Lines that were broken for wider phones leave single words behind on a narrow one, which breaks them itself. */
export const reflow = (text: string) => (isNarrow ? text.replace(/\s*\n\s*/g, ' ') : text);
