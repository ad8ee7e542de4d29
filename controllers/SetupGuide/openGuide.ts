import {tryAndLog} from '@/core/tryAndLog';
import {rootStore} from '@/stores/rootStore';
import {hasNewSetupGuide} from './hasNewSetupGuide';
import {initSetupGuide} from './initSetupGuide';
import {SetupGuideViewController} from './SetupGuideViewController';
import {showSetupGuide} from './showSetupGuide';

/** Without its steps the newer guide would congratulate somebody who has done nothing. */
const hasSteps = async () =>
  rootStore.setupGuideStore.isLoaded || (await tryAndLog('Loading the setup guide', initSetupGuide));

/** Opens the guide that the member has. */
export async function openGuide() {
  if (hasNewSetupGuide() && (await hasSteps())) await showSetupGuide();
  else await SetupGuideViewController.show();
}
