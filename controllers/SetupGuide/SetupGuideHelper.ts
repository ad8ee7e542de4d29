import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {getSetupGuideData, setSetupGuideUiPersistenceData} from './guideEntries';
import {initSetupGuide} from './initSetupGuide';
import {setItemCompleted} from './setItemCompleted';

/** What the rest of the app tells the newer of the two guides through the first steps of a business. */
export const SetupGuideHelper = {
  init: initSetupGuide,
  setItemCompleted,
  setSetupGuideUiPersistenceData,

  /** A project has been opened. */
  updateTestProjectStepSetupGuide(projectId: string) {
    if (projectId === getSetupGuideData().testProjectId) void setItemCompleted(SetupGuideStepsKeys.TEST_PROJECT);
  },
};
