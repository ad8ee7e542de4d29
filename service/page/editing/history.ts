import {isDeepStrictEqual} from 'node:util';
import {type Steps, stepsOf} from '../../records/editSteps';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {Records} from '../../storage/Records';
import type {EditState} from '../protocol';

const MOST_STEPS = 30;

export const contentOf = ({pages, blocks, variables, questions}: Revision): Revision => ({
  pages,
  blocks,
  variables,
  questions,
});

export const isSame = (one: Revision, other: Revision) => isDeepStrictEqual(contentOf(one), contentOf(other));

/** Typing in one field is one step, named by the field. */
export function addStep(steps: Steps, before: Revision, typingIn?: string) {
  const goesOn = typingIn !== undefined && typingIn === steps.typingIn;
  if (!goesOn) steps.undo = [...steps.undo, before].slice(-MOST_STEPS);
  steps.redo = [];
  steps.typingIn = typingIn;
}

/** Clients see one revision, and the member works on another: what has not been published yet. */
export const isDirty = (records: Records, file: SmartFile) =>
  file.first_published_at ? file.published_revision !== undefined : stepsOf(records, file).undo.length > 0;

/** Whether the latest work can be undone and published. */
export function editStateOf(records: Records, file: SmartFile): EditState {
  const {undo, redo} = stepsOf(records, file);
  return {
    actionsStack: {isUndoAvailable: undo.length > 0, isRedoAvailable: redo.length > 0},
    isDirty: isDirty(records, file),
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
