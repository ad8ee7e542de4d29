import {AsyncUtils} from '@/core/AsyncUtils';
import {readSnapshot} from '@/core/readSnapshot';
import {tryAndLog} from '@/core/tryAndLog';
import {rootStore} from '@/stores/rootStore';
import {OnboardingIntentKeys, QuizQuestionsKeys} from './quiz';

const KEY = '@SignUpIntent:key';

const answer = () => rootStore.alternateOnboardingStore.alternateOnboardingData.intentData;

/** What the member wants to use the app for: one of the offered answers, or their own words. */
export const getIntent = () => (answer() ?? readSnapshot(KEY))[QuizQuestionsKeys.SELECT_INTENT];

/** The member may close the app and continue with the next steps later. A logout deletes the answer. */
export const keepIntent = () => tryAndLog('Keeping the intent', () => AsyncUtils.setComplexObject(KEY, answer() ?? {}));

/** Whether the test file is a contract. For all other answers, it is an invoice. */
export const isForContracts = () => getIntent() === OnboardingIntentKeys.CONTRACTS;
