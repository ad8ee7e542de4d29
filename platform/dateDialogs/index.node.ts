import type {PickDuration, PickMoment} from './types';

/** For tests: the dates that the next dialogs return. When none is left, the dialogs are dismissed. */
export const nextMoments: Date[] = [];

export const pickDate: PickMoment = async () => nextMoments.shift();
export const pickTime: PickMoment = pickDate;
export const pickDuration: PickDuration = async () => undefined;
