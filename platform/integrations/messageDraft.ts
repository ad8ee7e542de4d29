import {storage} from '../storage';

const keyOf = (title: string) => `messageDraft.${title}`;

/** Keeps an unsent message in case the form is closed by mistake. A logout deletes it with all other data. */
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
      // The storage may be full. The form also works without a draft.
    }
  },
};
