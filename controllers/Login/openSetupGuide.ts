/*
 * Opens the setup guide for a new member, in its newer or older form. The newer one needs data
 * from `initSetupGuide`, so loading comes first and decides which guide opens. In-app messages are
 * made visible only after a guide has been shown without an error.
 */
import {letNewMemberIn} from '@/controllers/Onboarding/letNewMemberIn';
import {hasNewSetupGuide} from '@/controllers/SetupGuide/hasNewSetupGuide';
import {initSetupGuide} from '@/controllers/SetupGuide/initSetupGuide';
import {SetupGuideViewController} from '@/controllers/SetupGuide/SetupGuideViewController';
import {showSetupGuide} from '@/controllers/SetupGuide/showSetupGuide';
import {IntercomController} from '@/core/IntercomController';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {IS_IPHONE} from '@/platform/device';
import {Navigation} from '@/platform/navigation';

/** If the newer guide's data isn't loaded by then, the older guide opens, which needs no data. */
const LOADING_TIMEOUT_MS = 6000;

const letIn = () => void letNewMemberIn(IS_IPHONE ? 0 : 1000);

async function showOlderGuide(componentId: string) {
  // Removes the buttons on the right of the top bar before the older guide is shown from this
  // screen.
  await Navigation.mergeOptions(componentId, {topBar: {rightButtons: []}});
  await SetupGuideViewController.show(undefined, letIn, componentId, true);
}

/** The app's tabs open when the member closes the guide. */
export async function openSetupGuide(componentId: string) {
  try {
    const isLoaded = await tryAndLog('Loading the setup guide', initSetupGuide, LOADING_TIMEOUT_MS);
    // `hasNewSetupGuide` is asked only once the data is loaded. A failed or late load goes
    // straight to the older guide.
    if (isLoaded && hasNewSetupGuide()) await showSetupGuide({isOnboarding: true});
    else await showOlderGuide(componentId);
    IntercomController.instance.setInAppMessageVisibility(true);
  } catch (error) {
    // The failure is logged and not passed on, so the caller can't tell that no guide opened.
    Log.log('onboarding open setup guide error', error);
  }
}
