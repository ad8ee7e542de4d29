import type {Records} from '../storage/Records';
import type {Revision, SmartFile} from './smartFiles';

/** What a file was like before each step of editing, and after those that were undone. */
export type Steps = {undo: Revision[]; redo: Revision[]; typingIn?: string};

/** Steps end with the process, or with the records that they belong to. */
const kept = new WeakMap<Records, Map<string, Steps>>();

export function stepsOf(records: Records, {_id}: Pick<SmartFile, '_id'>): Steps {
  const files = kept.get(records) ?? new Map<string, Steps>();
  const steps = files.get(_id) ?? {undo: [], redo: []};
  kept.set(records, files.set(_id, steps));
  return steps;
}

export const forgetSteps = (records: Records, {_id}: Pick<SmartFile, '_id'>) => kept.get(records)?.delete(_id);

export const forgetAllSteps = (records: Records) => kept.delete(records);
