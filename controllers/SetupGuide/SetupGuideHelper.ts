import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {rootStore} from '@/stores/rootStore';
import {getIsInSetupGuideDaysLimit} from './getIsInSetupGuideDaysLimit';
import {getIsNewSetupGuideVariant} from './getIsNewSetupGuideVariant';
import {getSetupGuideData} from './guideEntries';
import {initSetupGuide} from './initSetupGuide';
import {setItemCompleted} from './setItemCompleted';
import {setSetupGuideUiPersistenceData} from './setSetupGuideUiPersistenceData';
import {getNextStep, getProgressBarState} from './setupGuideProgress';

/** The newer of the two guides through the first steps of a new business. */
export const SetupGuideHelper = {
  init: initSetupGuide,
  setItemCompleted,
  getNextStep,
  getProgressBarState,
  getShowWidget: () => rootStore.setupGuideStore.isWidgetShown,
  getIncompleteSteps: () => rootStore.setupGuideStore.incompleteSteps,
  setSetupGuideUiPersistenceData,

  /** A project has been opened. */
  updateTestProjectStepSetupGuide(projectId: string) {
    if (projectId === getSetupGuideData().testProjectId) void setItemCompleted(SetupGuideStepsKeys.TEST_PROJECT);
  },

  getIsNewSetupGuideVariant,
  getIsInSetupGuideDaysLimit,
};
