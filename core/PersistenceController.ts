import {AsyncUtils} from './AsyncUtils';
import {formDrafts} from './formDrafts';

/** Wipes what the app has stored on the device. */
export const PersistenceController = {
  /** Start-up hands it over: the setup guide holds its finished steps in memory, too. */
  forgetSetupGuide() {},

  async deleteAll() {
    PersistenceController.forgetSetupGuide();
    formDrafts.forgetUnsaved();
    await AsyncUtils.clear();
  },
};
