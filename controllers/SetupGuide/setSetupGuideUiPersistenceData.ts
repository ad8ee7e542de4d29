import {Log} from '@/core/Log';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';

const GUIDE_DATA = 'setupGuideData';

/** Notes one fact about the first steps, such as the test project, for all the member's devices. Never fails. */
export async function setSetupGuideUiPersistenceData(key: string, value: unknown) {
  try {
    const {id} = await UserController.instance.refreshConnectedUser(true);
    const data = UiPersistenceUtils.getUIPersistenceValue(GUIDE_DATA)?.value;
    await UiPersistenceUtils.updateUiPersistence(GUIDE_DATA, {...data, [key]: value}, id);
  } catch (error) {
    Log.log('saveTestFileId error ui persistence', error);
  }
}
