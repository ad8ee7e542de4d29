import {formDrafts} from '@/core/formDrafts';
import {rootStore} from '@/stores/rootStore';

const FORM = 'signUp';

/** What a new member has answered outlives the app's process. The password does not: it stays out of the storage. */
export const signUpDraft = {
  keep() {
    const {step, intentData, industry, hdyhau, companyName, email, fullName} =
      rootStore.alternateOnboardingStore.alternateOnboardingData;
    formDrafts.keep(FORM, {step, intentData, industry, hdyhau, companyName, email, fullName});
  },

  takeUp: () => rootStore.alternateOnboardingStore.setAlternateOnboardingData(formDrafts.read(FORM) ?? {}),

  /** Before the new member is signed in: drafts belong to whoever is. */
  forget: () => formDrafts.forget(FORM),
};
