import {letNewMemberIn} from '@/controllers/Onboarding/letNewMemberIn';
import {SetupGuideViewController} from '@/controllers/SetupGuide/SetupGuideViewController';
import {IntercomController} from '@/core/IntercomController';
import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {IS_IPHONE} from '@/platform/device';
import {Navigation} from '@/platform/navigation';

async function letIn() {
  await wait(IS_IPHONE ? 0 : 1000);
  letNewMemberIn();
}

/** The last step of a sign-up. Who closes the guide is signed in. */
export async function openSetupGuide(componentId: string) {
  try {
    await Navigation.mergeOptions(componentId, {topBar: {rightButtons: []}});
    await SetupGuideViewController.instance.show(undefined, letIn, componentId, true);
    IntercomController.instance.setInAppMessageVisibility(true);
  } catch (error) {
    Log.log('onboarding open setup guide error', error);
  }
}
