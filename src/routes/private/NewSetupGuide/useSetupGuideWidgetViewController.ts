/*
 * Gives the setup widget its content and handlers. The title, picture and progress are worked out
 * anew on each call of the hook. Dismissing first hides the widget in the store, so it goes at
 * once, and then saves the start of today without waiting for the result.
 */
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {setSetupGuideUiPersistenceData} from '@/controllers/SetupGuide/guideEntries';
import {startOfToday} from '@/controllers/SetupGuide/initSetupGuide';
import {getNextStep, getProgressBarState} from '@/controllers/SetupGuide/setupGuideProgress';
import {showSetupGuide} from '@/controllers/SetupGuide/showSetupGuide';
import {rootStore} from '@/stores/rootStore';

/** Hides the widget for the rest of the day, on all devices of the member. */
function onDismiss() {
  const {CLOSE_MINIMIZED_WIDGET_TIMESTAMP} = SetupGuideDataKeys;
  rootStore.setupGuideStore.setSetupGuideData({showWidget: false});
  void setSetupGuideUiPersistenceData(CLOSE_MINIMIZED_WIDGET_TIMESTAMP, startOfToday().toISOString());
}

export function useSetupGuideWidgetViewController() {
  // Destructured even when no step is left, so getNextStep has to return an object then too. Its
  // picture is still used, its title is not.
  const {title, picture} = getNextStep();
  const allStepsCompleted = rootStore.setupGuideStore.incompleteSteps.length === 0;
  return {
    picture,
    title: allStepsCompleted ? 'Hooray, setup is complete!' : title.replace(/[\r\n]/g, ''),
    percent: getProgressBarState(),
    allStepsCompleted,
    onPressContinueSetUp: () => void showSetupGuide(),
    onDismiss,
  };
}
