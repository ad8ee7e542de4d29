import {UI_PERSISTENCES} from '@/constants/AppConstants/UI_PERSISTENCES';
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {createSessionCheck} from '@/core/createSessionCheck';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';

const {_COMPLETED_SETUP_GUIDE_STEPS, _SETUP_GUIDE_DATA} = UI_PERSISTENCES;

type GuideData = {[Key in SetupGuideDataKeys]?: string};

const {SETUP_GUIDE_TEST_FILE_ID, TEST_PROJECT_ID} = SetupGuideDataKeys;
const OF_A_BUSINESS: string[] = [SETUP_GUIDE_TEST_FILE_ID, TEST_PROJECT_ID];

const read = (entry: string) => UiPersistenceUtils.getUIPersistenceValue(entry)?.value;

/**
 * The entry contains the ids of the test file and test project directly for the member's first company, and under the
 * company's id for each other one.
 */
function readGuideData() {
  const all = (read(_SETUP_GUIDE_DATA) ?? {}) as GuideData & Record<string, unknown>;
  const companyId = CompanyController.getConnectedCompanyId() ?? '';
  return {all, companyId, own: (all[companyId] ?? {}) as GuideData};
}

export const getCompletedSteps = () => read(_COMPLETED_SETUP_GUIDE_STEPS);

export function getSetupGuideData(): GuideData {
  const {all, own} = readGuideData();
  return {...all, ...own};
}

let last: Promise<unknown> = Promise.resolve();

/** Never rejects. Changes are saved one after the other, because a record that was requested earlier could undo one. */
function keep(entry: string, fieldsNow: () => Record<string, unknown>) {
  const isMemberHere = createSessionCheck();
  const kept = last.then(() =>
    tryAndLog('Noting a step of the setup guide', async () => {
      if (!isMemberHere()) return;
      const {id} = await UserController.refreshConnectedUser();
      await UiPersistenceUtils.createOrUpdateUIPersistence(entry, fieldsNow(), id);
    }),
  );
  last = kept;
  return kept;
}

export const keepCompletedStep = (step: string) => keep(_COMPLETED_SETUP_GUIDE_STEPS, () => ({[step]: true}));

/** Saves one field of the setup guide, such as the id of the test project. Never rejects. */
export const setSetupGuideUiPersistenceData = (key: SetupGuideDataKeys, value: string | undefined) =>
  keep(_SETUP_GUIDE_DATA, () => {
    const {all, companyId, own} = readGuideData();
    const isFree = !all[key] || all[key] === value || !OF_A_BUSINESS.includes(key);
    return isFree && !own[key] ? {[key]: value} : {[companyId]: {...own, [key]: value}};
  });
