import type {PickDuration, PickMoment} from './types';

/** For tests: what the member will pick; with nothing left they dismiss the dialog. */
export const nextMoments: Date[] = [];

export const pickDate: PickMoment = async () => nextMoments.shift();
export const pickTime: PickMoment = pickDate;
export const pickDuration: PickDuration = async () => undefined;
