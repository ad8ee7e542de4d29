import {formDrafts} from '@/core/formDrafts';

/** What is not saved yet of one card, by field. */
export interface RowDraft {
  edits: Record<string, string | boolean>;
  /** As texts: what the server had when a field was edited, and what it may have got since. */
  known: Record<string, string[]>;
}

const draftOf = (fileId: string) => `prices.${fileId}`;
const read = (fileId: string) => ({...formDrafts.read<Record<string, RowDraft>>(draftOf(fileId))});

/** Edits of a file's prices and payments outlive the app's process until the server has them. */
export const rowDrafts = {
  /** By the row's id. */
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
