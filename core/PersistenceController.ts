import {AsyncUtils} from './AsyncUtils';
import {formDrafts} from './formDrafts';

/** Deletes the member's data from the device's storage. */
export const PersistenceController = {
  /** Set at start-up. The setup guide also has its completed steps in memory. */
  forgetSetupGuide() {},

  async deleteAll() {
    PersistenceController.forgetSetupGuide();
    formDrafts.forgetUnsaved();
    await AsyncUtils.clear();
  },
};
