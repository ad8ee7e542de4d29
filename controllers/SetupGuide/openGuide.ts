import {tryAndLog} from '@/core/tryAndLog';
import {rootStore} from '@/stores/rootStore';
import {hasNewSetupGuide} from './hasNewSetupGuide';
import {initSetupGuide} from './initSetupGuide';
import {SetupGuideViewController} from './SetupGuideViewController';
import {showSetupGuide} from './showSetupGuide';

/** Loads the steps if they are missing. Without them, the newer guide would show that everything is completed. */
const hasSteps = async () =>
  rootStore.setupGuideStore.isLoaded || (await tryAndLog('Loading the setup guide', initSetupGuide));

export async function openGuide() {
  if (hasNewSetupGuide() && (await hasSteps())) await showSetupGuide();
  else await SetupGuideViewController.show();
}
