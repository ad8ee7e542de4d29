import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {getSetupGuideData, setSetupGuideUiPersistenceData} from './guideEntries';
import {initSetupGuide} from './initSetupGuide';
import {setItemCompleted} from './setItemCompleted';

/** The functions of the newer setup guide that other parts of the app call. */
export const SetupGuideHelper = {
  init: initSetupGuide,
  setItemCompleted,
  setSetupGuideUiPersistenceData,

  /** Called when a project opens. The step is completed as soon as the member has seen the test project. */
  updateTestProjectStepSetupGuide(projectId: string) {
    if (projectId === getSetupGuideData().testProjectId) void setItemCompleted(SetupGuideStepsKeys.TEST_PROJECT);
  },
};
