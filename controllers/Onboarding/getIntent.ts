import {AsyncUtils} from '@/core/AsyncUtils';
import {readSnapshot} from '@/core/readSnapshot';
import {tryAndLog} from '@/core/tryAndLog';
import {rootStore} from '@/stores/rootStore';
import {OnboardingIntentKeys, QuizQuestionsKeys} from './quiz';

const KEY = '@SignUpIntent:key';

const answer = () => rootStore.alternateOnboardingStore.alternateOnboardingData.intentData;

/** What the member came for: one of the offered answers, or their own words. */
export const getIntent = () => (answer() ?? readSnapshot(KEY))[QuizQuestionsKeys.SELECT_INTENT];

/** Who leaves the first steps goes on with them later, when the app may have ended. A logout wipes it. */
export const keepIntent = () => tryAndLog('Keeping the intent', () => AsyncUtils.setComplexObject(KEY, answer() ?? {}));

/** All others begin with an invoice. */
export const isForContracts = () => getIntent() === OnboardingIntentKeys.CONTRACTS;
