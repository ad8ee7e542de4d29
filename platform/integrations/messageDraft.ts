import {storage} from '../storage';

const keyOf = (title: string) => `messageDraft.${title}`;

/** What was typed and not sent, so that closing the form by mistake costs nothing. A logout wipes it with all the rest. */
export const messageDraft = {
  read(title: string) {
    try {
      return storage.getItem(keyOf(title)) ?? '';
    } catch {
      return '';
    }
  },

  keep(title: string, text: string) {
    try {
      storage.setItem(keyOf(title), text);
    } catch {
      // The form works without it.
    }
  },
};
