import {rootStore} from '@/stores/rootStore';
import {OnboardingIntentKeys, QuizQuestionsKeys} from './quiz';

const invoices = {
  allowNotifications: 'Get notified when your client\npays an invoice or sends\na message',
  userCreatedCTA: 'CREATE YOUR FIRST INVOICE',
};

const copy = {
  [OnboardingIntentKeys.INVOICES]: invoices,
  [OnboardingIntentKeys.CONTRACTS]: {
    allowNotifications: 'Get notified when your\nclient eSigns a contract or\nsends a message',
    userCreatedCTA: 'CREATE YOUR FIRST CONTRACT',
  },
  [OnboardingIntentKeys.TASKS]: {
    ...invoices,
    allowNotifications: 'Get notified when it’s time\nfor something on your\nto-do list',
  },
};

/** The words for what the member came for; an answer in their own words reads as invoices. */
export function useOnboardingCopyByIntent() {
  const intent =
    rootStore.alternateOnboardingStore.alternateOnboardingData.intentData?.[QuizQuestionsKeys.SELECT_INTENT];
  return copy[intent as keyof typeof copy] ?? invoices;
}
