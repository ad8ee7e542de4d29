import {formDrafts} from '@/core/formDrafts';

export interface RowDraft {
  edits: Record<string, string | boolean>;
  /**
   * For each edited field, its saved value before the edit and all values that were sent since. Any other value on the
   * server means that a colleague has changed the field.
   */
  known: Record<string, string[]>;
}

const draftOf = (fileId: string) => `prices.${fileId}`;
const read = (fileId: string) => ({...formDrafts.read<Record<string, RowDraft>>(draftOf(fileId))});

/** Stores unsaved edits of a file's prices and payments on the device, in case the app is closed. */
export const rowDrafts = {
  read,

  keep(fileId: string, rowId: string, draft: RowDraft) {
    formDrafts.keep(draftOf(fileId), {...read(fileId), [rowId]: draft});
  },

  forget(fileId: string, rowId: string) {
    const {[rowId]: forgotten, ...others} = read(fileId);
    if (!forgotten) return;
    if (Object.keys(others).length) formDrafts.keep(draftOf(fileId), others);
    else rowDrafts.forgetAll(fileId);
  },

  forgetAll: (fileId: string) => formDrafts.forget(draftOf(fileId)),
};
