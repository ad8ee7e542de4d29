import {tryAndLog} from '@/core/tryAndLog';
import type {SetupGuideHelper} from './SetupGuideHelper';

/** Loads the newer guide's code when it is needed, because the app's start must not wait for it. */
export const withSetupGuide = (act: (guide: typeof SetupGuideHelper) => unknown) =>
  tryAndLog('The setup guide', async () => {
    const module = await import('./SetupGuideHelper');
    await act(module.SetupGuideHelper);
  });
