import type {Records} from '../storage/Records';
import type {Revision, SmartFile} from './smartFiles';
import type {User} from './users';

/** The versions of a file for undo and redo: one before each step of editing, and one for each step that was undone. */
export type Steps = {
  undo: Revision[];
  redo: Revision[];
  /** The member who made these steps. When another member edits the file, the list starts again. */
  member_id?: string;
  typingIn?: string;
  begun_at?: number;
};

/** The steps are only kept in memory, so they are lost when the server stops. */
const kept = new WeakMap<Records, Map<string, Steps>>();

export function stepsOf(records: Records, {_id}: Pick<SmartFile, '_id'>): Steps {
  const files = kept.get(records) ?? new Map<string, Steps>();
  const steps = files.get(_id) ?? {undo: [], redo: []};
  kept.set(records, files.set(_id, steps));
  return steps;
}

/** Empty if a colleague has edited the file since, so that nobody undoes a colleague's changes. */
export function ownSteps(records: Records, file: Pick<SmartFile, '_id'>, {_id}: Pick<User, '_id'>): Steps {
  const steps = stepsOf(records, file);
  return steps.member_id === _id ? steps : {undo: [], redo: []};
}

export const forgetSteps = (records: Records, {_id}: Pick<SmartFile, '_id'>) => kept.get(records)?.delete(_id);

export const forgetAllSteps = (records: Records) => kept.delete(records);
