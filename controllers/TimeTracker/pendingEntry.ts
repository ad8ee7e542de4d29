import {formDrafts} from '@/core/formDrafts';

const NOTE = 'timeEntry.unanswered';

/**
 * The description of a time entry that was sent and has no response yet. If the app is closed before the response
 * arrives, the entry may have been saved.
 */
export const pendingEntry = {
  get: () => formDrafts.read<{description: string}>(NOTE)?.description,
  set(description?: string) {
    if (!description) return formDrafts.forget(NOTE);
    formDrafts.keep(NOTE, {description});
    formDrafts.saveNow();
  },
};
