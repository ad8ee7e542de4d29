import {AsyncUtils} from './AsyncUtils';
import {formDrafts} from './formDrafts';

export const PersistenceController = {
  /** Set at start-up. The setup guide also has its completed steps in memory. */
  forgetSetupGuide() {},

  async deleteAll() {
    PersistenceController.forgetSetupGuide();
    formDrafts.forgetUnsaved();
    await AsyncUtils.clear();
  },
};
