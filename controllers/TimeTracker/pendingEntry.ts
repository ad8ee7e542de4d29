import {formDrafts} from '@/core/formDrafts';

const NOTE = 'timeEntry.unanswered';

/** What the entry is about that was sent and has no answer yet. When the app ends meanwhile, it may have been saved. */
export const pendingEntry = {
  get: () => formDrafts.read<{description: string}>(NOTE)?.description,
  set(description?: string) {
    if (!description) return formDrafts.forget(NOTE);
    formDrafts.keep(NOTE, {description});
    formDrafts.saveNow();
  },
};
