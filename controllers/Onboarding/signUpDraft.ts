import {formDrafts} from '@/core/formDrafts';
import {rootStore} from '@/stores/rootStore';

const FORM = 'signUp';

/**
 * Saves the answers of a sign-up on the device, so that they are still there after the app was closed. The password is
 * never saved.
 */
export const signUpDraft = {
  keep() {
    const {step, intentData, industry, hdyhau, companyName, email, fullName} =
      rootStore.alternateOnboardingStore.alternateOnboardingData;
    formDrafts.keep(FORM, {step, intentData, industry, hdyhau, companyName, email, fullName});
  },

  takeUp: () => rootStore.alternateOnboardingStore.setAlternateOnboardingData(formDrafts.read(FORM) ?? {}),

  /**
   * Must run before the new member is logged in. After that, drafts are stored for the member's company, and this one
   * isn't found.
   */
  forget: () => formDrafts.forget(FORM),
};
