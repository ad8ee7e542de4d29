/*
 * Moves a file's content back and forth between kept snapshots. `undo` and `redo` take one from
 * their own stack and put the present content on the other; `clear` returns to the published
 * revision and forgets both. All write through `goTo`, and an unknown action changes no content.
 */
import {forgetSteps, stepsOf} from '../../records/editSteps';
import type {Revision} from '../../records/smartFiles';
import {blockIn} from './blockTree';
import type {Edit, EditCommands} from './Edit';
import {contentOf, isSame} from './history';
import {pageLoaded, updated} from './replies';

/**
 * The copy keeps later edits of the file from reaching into the snapshot or the published
 * revision. Content equal to the published one needs no separate published copy, so that is
 * dropped.
 */
function goTo(edit: Edit, revision: Revision) {
  const {file} = edit;
  Object.assign(file, structuredClone(revision));
  if (file.published_revision && isSame(file, file.published_revision)) file.published_revision = undefined;
}

const actions: Record<string, (edit: Edit) => void> = {
  undo(edit) {
    const steps = stepsOf(edit.records, edit.file);
    const before = steps.undo.pop();
    if (!before) return;
    steps.redo.push(structuredClone(contentOf(edit.file)));
    goTo(edit, before);
  },
  redo(edit) {
    const steps = stepsOf(edit.records, edit.file);
    const after = steps.redo.pop();
    if (!after) return;
    const before = structuredClone(contentOf(edit.file));
    steps.undo.push(before);
    goTo(edit, after);
  },
  /** Back to what clients see. */
  clear(edit) {
    if (edit.file.published_revision) goTo(edit, edit.file.published_revision);
    forgetSteps(edit.records, edit.file);
  },
};

export const undoCommands: EditCommands = {
  edit_action: edit => {
    const action = edit.input.text('action');
    if (Object.hasOwn(actions, action)) actions[action](edit);
    edit.isStep = false;
    stepsOf(edit.records, edit.file).typingIn = undefined;
    // Looked up after the change, since the selected block may not stand in the restored content.
    return blockIn(edit.revision, edit.selected?.block_id) ? [pageLoaded, updated] : pageLoaded;
  },
};
