import {observable} from 'mobx';

/** What floats at the foot of a screen makes way by so much. */
export const snackbarHeight = observable.box(0);
