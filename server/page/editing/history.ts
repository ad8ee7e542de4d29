import {isDeepStrictEqual} from 'node:util';
import {ownSteps, type Steps, stepsOf} from '../../records/editSteps';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';
import type {EditState} from '../protocol';

const MAX_STEPS = 30;
const MAX_MS_TYPING = 60_000;

export const contentOf = ({pages, blocks, variables, questions}: Revision): Revision => ({
  pages,
  blocks,
  variables,
  questions,
});

/** The revision as it would be stored. Undo steps are never stored, and may have keys that are undefined. */
const stored = (revision: Revision) => JSON.parse(JSON.stringify(contentOf(revision)));

export const isSame = (one: Revision, other: Revision) => isDeepStrictEqual(stored(one), stored(other));

/** All typing in one field is one undo step, but only for a minute. So an undo never removes hours of work. */
export function addStep(steps: Steps, member_id: string, before: Revision, typingIn?: string) {
  if (steps.member_id !== member_id) Object.assign(steps, {member_id, undo: [], typingIn: undefined});
  const now = Date.now();
  const isSameField = typingIn !== undefined && typingIn === steps.typingIn;
  if (!isSameField || now - (steps.begun_at ?? 0) >= MAX_MS_TYPING) {
    steps.undo = [...steps.undo, before].slice(-MAX_STEPS);
    steps.begun_at = now;
  }
  steps.redo = [];
  steps.typingIn = typingIn;
}

const isDirty = ({first_published_at, published_revision}: SmartFile, {undo}: Steps) =>
  first_published_at ? published_revision !== undefined : undo.length > 0;

export function editStateOf(records: Records, file: SmartFile, member: User): EditState {
  const steps = ownSteps(records, file, member);
  return {
    actionsStack: {isUndoAvailable: steps.undo.length > 0, isRedoAvailable: steps.redo.length > 0},
    isDirty: isDirty(file, steps),
  };
}

/** All revisions of a file, including the undo steps. */
export const revisionsOf = (records: Records, file: SmartFile): Revision[] => {
  const {undo, redo} = stepsOf(records, file);
  return [file, ...(file.published_revision ? [file.published_revision] : []), ...undo, ...redo];
};

/** Applies what clients do to every revision. `isSeen` is true for the one that clients have, or will get as it is. */
export type Everywhere = (change: (revision: Revision, isSeen: boolean) => void) => void;

export const everywhereIn =
  (records: Records, file: SmartFile): Everywhere =>
  change => {
    const seen = file.published_revision ?? file;
    for (const revision of revisionsOf(records, file)) change(revision, revision === seen);
  };
