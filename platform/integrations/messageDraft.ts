import {storage} from '../storage';

const keyOf = (title: string) => `messageDraft.${title}`;

/** In case the member has closed the form by mistake. A logout deletes the draft with all other data. */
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
