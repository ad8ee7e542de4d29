import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {AlternateOnboardingController} from '@/controllers/Onboarding/AlternateOnboardingController';
import {signUpDraft} from '@/controllers/Onboarding/signUpDraft';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {useNoEcho} from '../useNoEcho';

type Answers = Parameters<typeof rootStore.alternateOnboardingStore.setAlternateOnboardingData>[0];
/** Saves an answer and opens the next page. `action` is the name of the analytics event. */
export type Answer = (answers: Answers, action: string, type?: string) => void;

const {_BACK, _SKIP} = Screens.ONBOARDING;
const LAST_OPTIONAL = 3;

const backButton = {
  id: _BACK,
  testID: TestIds.ONBOARDING.HEADER._BACK,
  icon: ICON_IMAGE.NAV_BAR._BACK,
  color: Colors.GREY._TWO,
};
const skipButton = {
  id: _SKIP,
  testID: TestIds.ONBOARDING.HEADER._SKIP,
  text: 'SKIP',
  color: Colors.GREY._TWO,
  fontSize: 16,
  fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
};

export const pageOf = (step: number) => ANALYTICS_PAGES.ONBOARDING.REGISTRATION_STEPS[step - 1];

export function useRegistrationFlowViewController(componentId: string) {
  const {alternateOnboardingStore: store} = rootStore;
  const {step} = store.alternateOnboardingData;
  const onceAnswered = useNoEcho();
  const onceSkipped = useNoEcho();
  const track = (action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {
      page: pageOf(step),
      ...properties,
    });

  useOnMount(() => void AlternateOnboardingController.getCompanyServiceList());

  useEffect(() => {
    const page = pageOf(step);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, page, {page});
    dismissKeyboard();
    signUpDraft.keep();
  }, [step]);

  // The buttons are only set when they change, because replacing a button cancels a tap that is in progress.
  const isOptional = step <= LAST_OPTIONAL;
  useEffect(() => {
    const rightButtons = isOptional ? [skipButton] : [];
    Navigation.mergeOptions(componentId, {topBar: {leftButtons: [backButton], rightButtons}});
  }, [isOptional, componentId]);

  const onBack = () => {
    track('select_back');
    if (step > 1) return store.goBack();
    NavigationAdapter.pop(componentId);
    store.dispose();
    signUpDraft.forget();
  };

  useNavigationScreen(componentId, undefined, onBack, buttonId => {
    if (buttonId === _BACK) onBack();
    if (buttonId !== _SKIP || step > LAST_OPTIONAL) return;
    onceSkipped(() => {
      track('select_skip_page');
      store.goNext();
    });
  });

  const answer: Answer = (answers, action, type) =>
    onceAnswered(() => {
      track(action, type === undefined ? {} : {type});
      store.setAlternateOnboardingData(answers);
      store.goNext();
    });

  return {step, answer};
}
