import {observable} from 'mobx';

/** The height of the current snackbar, or 0. Buttons that float at the bottom of a screen move up by this height. */
export const snackbarHeight = observable.box(0);
