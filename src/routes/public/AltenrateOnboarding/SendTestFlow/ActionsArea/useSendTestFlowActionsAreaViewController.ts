/*
 * Moves the member between the steps of the test flow and reports what was pressed. Back and skip
 * share one guarded path that tracks first and then changes the step or leaves the flow. The
 * Android back button tracks its own event, then joins that path or skips the rest.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {skipTestFile} from '@/controllers/Onboarding/finishTestFile';
import {trackTestFile} from '@/controllers/Onboarding/trackTestFile';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {rootStore} from '@/stores/rootStore';
import {useNoEcho} from '../../useNoEcho';

const {_ACTION} = ANALYTICS_EVENT_NAMES;
const SOURCES = ['color', 'logo', 'services', 'send_test'];
const LAST = SOURCES.length;

export function useSendTestFlowActionsAreaViewController(componentId: string) {
  const {alternateOnboardingStore: store} = rootStore;
  const once = useNoEcho();
  const getStep = () => store.alternateOnboardingData.sendTestFlowStep;

  const move = (name: string, go: () => void) =>
    once(() => {
      // Has to run before go(), which can change the step. Steps count from 1, so step 2 reports
      // SOURCES[1], 'logo'.
      trackTestFile(_ACTION, name, {source: SOURCES[getStep() - 1]});
      go();
    });

  const skipAll = () => void skipTestFile(componentId);
  const onBack = () => move('onboarding_back', () => store.goBackSendTestFlow());
  const onSkip = () => move('onboarding_skip', getStep() < LAST ? () => store.goNextSendTestFlow() : skipAll);

  useAndroidBackButton(() => {
    const step = getStep();
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'onboarding_android_back_pressed', {step});
    // Steps 2 and 3 go back one step; steps 1 and 4 leave the flow instead.
    if (step > 1 && step < LAST) onBack();
    else skipAll();
    return true;
  });

  return {currentStep: getStep(), onBack, onSkip};
}
