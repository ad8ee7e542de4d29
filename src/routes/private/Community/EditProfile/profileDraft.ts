import {formDrafts} from '@/core/formDrafts';

export interface ProfileTexts {
  full_name: string;
  website_url: string;
  about: string;
}

export type ProfileEdits = Partial<ProfileTexts>;

const FORM = 'profile';

export const profileDraft = {
  keep: (edits: ProfileEdits, known: ProfileTexts) => formDrafts.keep(FORM, {edits, known}),

  /** Returns the stored entries. Leaves out fields whose saved text has been changed elsewhere since then. */
  read(known: ProfileTexts): ProfileEdits {
    const kept = formDrafts.read<{edits?: ProfileEdits; known?: ProfileTexts}>(FORM);
    const isCurrent = ([name]: [string, string]) =>
      kept?.known?.[name as keyof ProfileTexts] === known[name as keyof ProfileTexts];
    return Object.fromEntries(Object.entries(kept?.edits ?? {}).filter(isCurrent));
  },

  forget: () => formDrafts.forget(FORM),
};
