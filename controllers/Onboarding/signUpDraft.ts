import {formDrafts} from '@/core/formDrafts';
import {rootStore} from '@/stores/rootStore';

const FORM = 'signUp';

/** The password is never saved. */
export const signUpDraft = {
  keep() {
    const {step, intentData, industry, hdyhau, companyName, email, fullName} =
      rootStore.alternateOnboardingStore.alternateOnboardingData;
    formDrafts.keep(FORM, {step, intentData, industry, hdyhau, companyName, email, fullName});
  },

  takeUp: () => rootStore.alternateOnboardingStore.setAlternateOnboardingData(formDrafts.read(FORM) ?? {}),

  /** Must run before the login. After that, drafts are stored for the member's company, and this one isn't found. */
  forget: () => formDrafts.forget(FORM),
};
