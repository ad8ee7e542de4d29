import {formDrafts} from '@/core/formDrafts';

const NOTE = 'timeEntry.unanswered';

/** A time entry that has no response yet. If the app is closed now, the entry may have been saved. */
export const pendingEntry = {
  get: () => formDrafts.read<{description: string}>(NOTE)?.description,
  set(description?: string) {
    if (!description) return formDrafts.forget(NOTE);
    formDrafts.keep(NOTE, {description});
    formDrafts.saveNow();
  },
};
