import {rootStore} from '@/stores/rootStore';
import {OnboardingIntentKeys, QuizQuestionsKeys} from './quiz';

/** What the member came for: one of the offered answers, or their own words. */
export const getIntent = () =>
  rootStore.alternateOnboardingStore.alternateOnboardingData.intentData?.[QuizQuestionsKeys.SELECT_INTENT];

/** All others begin with an invoice. */
export const isForContracts = () => getIntent() === OnboardingIntentKeys.CONTRACTS;
