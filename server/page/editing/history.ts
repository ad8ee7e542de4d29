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

/** As records keep it: a key without a value is none. Steps are never stored. */
const stored = (revision: Revision) => JSON.parse(JSON.stringify(contentOf(revision)));

export const isSame = (one: Revision, other: Revision) => isDeepStrictEqual(stored(one), stored(other));

/** Typing in one field is one step, named by the field. After a minute the next one begins, so that nobody loses an evening. */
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

/** Clients see one revision, and the member works on another: what has not been published yet. */
const isDirty = ({first_published_at, published_revision}: SmartFile, {undo}: Steps) =>
  first_published_at ? published_revision !== undefined : undo.length > 0;

/** Whether the latest work can be undone by this member, and published. */
export function editStateOf(records: Records, file: SmartFile, member: User): EditState {
  const steps = ownSteps(records, file, member);
  return {
    actionsStack: {isUndoAvailable: steps.undo.length > 0, isRedoAvailable: steps.redo.length > 0},
    isDirty: isDirty(file, steps),
  };
}

/** Every revision of a file that is kept. */
export const revisionsOf = (records: Records, file: SmartFile): Revision[] => {
  const {undo, redo} = stepsOf(records, file);
  return [file, ...(file.published_revision ? [file.published_revision] : []), ...undo, ...redo];
};

/** What clients and payments do belongs into each revision. `isSeen`: clients have this one, or will get it as it is. */
export type Everywhere = (change: (revision: Revision, isSeen: boolean) => void) => void;

export const everywhereIn =
  (records: Records, file: SmartFile): Everywhere =>
  change => {
    const seen = file.published_revision ?? file;
    for (const revision of revisionsOf(records, file)) change(revision, revision === seen);
  };
