import {AuthService} from '@/core/AuthService';
import {FullStoryHelper} from '@/core/FullStoryHelper';
import {Log} from '@/core/Log';
import {rootStore} from '@/stores/rootStore';
import {OnboardingNavigation} from './OnboardingNavigation';
import {signUpDraft} from './signUpDraft';

/** Whether a sign-up may be recorded is the service's to say; without its word, it is not. */
export async function startSignUp(componentId: string) {
  let fullStory = false;
  signUpDraft.takeUp();
  try {
    await OnboardingNavigation.onAlternateRegisterClicked({componentId});
    fullStory = (await AuthService.getFullStoryRecordEnabled()).is_fullstory_record_enabled === true;
    if (fullStory) await FullStoryHelper.restartFullStory();
    Log.log('Signup isFullstoryRecordEnabled is set to: ', fullStory);
  } catch (error) {
    Log.log('Signup failed to get isFullstoryRecordEnabled with error: ', error);
  }
  rootStore.alternateOnboardingStore.setAlternateOnboardingData({fullStory});
}
