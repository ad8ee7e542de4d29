/*
 * Restores a kept draft, opens the sign-up and stores whether its session is recorded, a value
 * that registrationOf later sends along.
 */
import {AuthService} from '@/core/AuthService';
import {FullStoryHelper} from '@/core/FullStoryHelper';
import {Log} from '@/core/Log';
import {rootStore} from '@/stores/rootStore';
import {OnboardingNavigation} from './OnboardingNavigation';
import {signUpDraft} from './signUpDraft';

/** Opens the sign-up. Its session is recorded only if the server allows it. Without a response, it isn't. */
export async function startSignUp(componentId: string) {
  let fullStory = false;
  // Comes before the navigation, so that the screens open with the kept answers already in the
  // store.
  signUpDraft.takeUp();
  try {
    await OnboardingNavigation.onAlternateRegisterClicked({componentId});
    fullStory = (await AuthService.getFullStoryRecordEnabled()).is_fullstory_record_enabled === true;
    if (fullStory) await FullStoryHelper.restartFullStory();
    Log.log('Signup isFullstoryRecordEnabled is set to: ', fullStory);
  } catch (error) {
    Log.log('Signup failed to get isFullstoryRecordEnabled with error: ', error);
  }
  // Outside the try block, so a failure also overwrites an earlier value, with false.
  rootStore.alternateOnboardingStore.setAlternateOnboardingData({fullStory});
}
