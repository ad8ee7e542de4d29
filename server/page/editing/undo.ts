/*
 * Moves the draft of a file between the versions that were kept while a member edited it. Undo and
 * redo work on two stacks: the version that is left goes onto one, and the version taken off the
 * other is put into the file. `clear` goes to the published version instead and then drops the
 * steps.
 */
import {forgetSteps, ownSteps, stepsOf} from '../../records/editSteps';
import type {Revision} from '../../records/smartFiles';
import {blockIn} from './blockTree';
import {bringBackPaid} from './bringBack';
import type {Edit, EditCommands} from './Edit';
import {contentOf, isSame} from './history';
import {noteUndone} from './lastWords';
import {balancePlan} from './recalculate';
import {pageLoaded, updated} from './replies';

function goTo(edit: Edit, revision: Revision) {
  const {file} = edit;
  Object.assign(file, structuredClone(revision));
  // A draft that equals the published version needs no separate copy of it.
  if (file.published_revision && isSame(file, file.published_revision)) file.published_revision = undefined;
}

const actions: Record<string, (edit: Edit) => void> = {
  undo(edit) {
    const steps = ownSteps(edit.records, edit.file, edit.call.caller);
    const before = steps.undo.pop();
    if (!before) return;
    steps.redo.push(structuredClone(contentOf(edit.file)));
    goTo(edit, before);
  },
  redo(edit) {
    const steps = ownSteps(edit.records, edit.file, edit.call.caller);
    const after = steps.redo.pop();
    if (!after) return;
    const before = structuredClone(contentOf(edit.file));
    steps.undo.push(before);
    goTo(edit, after);
  },
  /** Returns to the version that clients see, but keeps payments that were recorded in the draft. */
  clear(edit) {
    const {records, file} = edit;
    if (file.published_revision) {
      const revision = structuredClone(file.published_revision);
      // Has to happen before `goTo`, which compares the draft with the published version: a
      // payment that was brought back makes them differ.
      if (bringBackPaid(file, revision)) balancePlan({records, file, revision});
      goTo(edit, revision);
    }
    forgetSteps(records, file);
  },
};

export const undoCommands: EditCommands = {
  edit_action: edit => {
    const action = edit.input.text('action');
    // Taken before the action, because `goTo` gives the file other blocks and `noteUndone` needs
    // the earlier ones.
    const {blocks} = edit.file;
    if (Object.hasOwn(actions, action)) actions[action](edit);
    noteUndone(edit, blocks);
    edit.isStep = false;
    stepsOf(edit.records, edit.file).typingIn = undefined;
    return blockIn(edit.revision, edit.selected?.block_id) ? [pageLoaded, updated] : pageLoaded;
  },
};
