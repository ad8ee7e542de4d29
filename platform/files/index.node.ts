import type {PickedFile, PickFiles} from './types';

/** For tests: what the member will choose. */
export const nextFiles: PickedFile[] = [];

export const pickFiles: PickFiles = async () => nextFiles.splice(0);
