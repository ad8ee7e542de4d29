import type {Records} from '../storage/Records';
import type {Revision, SmartFile} from './smartFiles';
import type {User} from './users';

/** What a file was like before each step of editing, and after those that were undone. */
export type Steps = {
  undo: Revision[];
  redo: Revision[];
  /** Whose steps they are; they begin anew when somebody else edits. */
  member_id?: string;
  typingIn?: string;
  /** When the latest step began. */
  begun_at?: number;
};

/** Steps end with the process, or with the records that they belong to. */
const kept = new WeakMap<Records, Map<string, Steps>>();

export function stepsOf(records: Records, {_id}: Pick<SmartFile, '_id'>): Steps {
  const files = kept.get(records) ?? new Map<string, Steps>();
  const steps = files.get(_id) ?? {undo: [], redo: []};
  kept.set(records, files.set(_id, steps));
  return steps;
}

/** Nobody takes back what a colleague has done. */
export function ownSteps(records: Records, file: Pick<SmartFile, '_id'>, {_id}: Pick<User, '_id'>): Steps {
  const steps = stepsOf(records, file);
  return steps.member_id === _id ? steps : {undo: [], redo: []};
}

export const forgetSteps = (records: Records, {_id}: Pick<SmartFile, '_id'>) => kept.get(records)?.delete(_id);

export const forgetAllSteps = (records: Records) => kept.delete(records);
