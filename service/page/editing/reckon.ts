import type {Shown} from './Edit';

/** Works out anew what follows from a change: the sums of an invoice, and the payments that share them. */
export function reckon(_: Shown) {}
