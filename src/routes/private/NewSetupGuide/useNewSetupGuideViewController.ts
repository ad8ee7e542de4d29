/*
 * Supplies the setup guide with its progress, its steps and one handler for all presses. The steps
 * come from the store, and a press is logged before the step's own action runs. The same `close`
 * serves the navigation and a step of the sign-up, so the guide is left in one way whichever of
 * them comes first.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {letNewMemberIn} from '@/controllers/Onboarding/letNewMemberIn';
import {getNextStep, getProgressBarState} from '@/controllers/SetupGuide/setupGuideProgress';
import {createTestFileIfNeeded} from '@/controllers/SetupGuide/testFileOfGuide';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {rootStore} from '@/stores/rootStore';
import type {SetupGuideItem} from '@/stores/SetupGuideStore';

export interface NewSetupGuideProps {
  componentId: string;
  /** Whether the guide is the last step of a sign-up. Closing it then opens the app. */
  isOnboarding?: boolean;
}

/**
 * `source` is only logged: it tells whether the step was pressed on the large card or in the list.
 */
export type OnStepPress = (step: SetupGuideItem, source: 'main_card' | 'list_item') => void;

const page = 'setup_guide';
const track = (action: string, properties = {}) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page, ...properties});

export function useNewSetupGuideViewController({componentId, isOnboarding = false}: NewSetupGuideProps) {
  const {setupGuideItems} = rootStore.setupGuideStore.setupGuideData;

  // The first call sets what happens after a press, and the second wraps the tracking, so `close`
  // logs first and then leaves the guide. As only the first press counts, closing isn't logged
  // twice.
  const close = useSinglePress(
    () => void (isOnboarding ? letNewMemberIn() : NavigationAdapter.dismissModal(componentId, 'NewSetupGuide')),
  )(() => track('setup_guide_close'));
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    close,
    buttonId => buttonId === Screens.SETUP_GUIDE.BUTTONS._CLOSE && close(),
  );
  // The guide doesn't wait for the test file.
  useOnMount(() => void createTestFileIfNeeded());

  // The test project is recognized by identity, so callers must pass the store's own object and
  // not a copy. A failure in any other step's action is left to `tryAndLog`.
  const onStepPress: OnStepPress = (step, source) => {
    track('setup_guide_task', {type: step.analyticsType, source});
    // During the sign-up, this step only closes the guide: the app then opens with the list that contains the test
    // project.
    if (isOnboarding && step === setupGuideItems[SetupGuideStepsKeys.TEST_PROJECT]) close();
    else void tryAndLog('A step of the setup guide', () => step.onPress(componentId));
  };

  // The list follows the order of the keys in `setupGuideItems`.
  return {nextStep: getNextStep(), percent: getProgressBarState(), steps: Object.values(setupGuideItems), onStepPress};
}
