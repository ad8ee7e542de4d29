import {tryAndLog} from '@/core/tryAndLog';
import type {SetupGuideHelper} from './SetupGuideHelper';

/** For start-up, which does without the newer guide until the first tab stands or a step is done. */
export const withSetupGuide = (act: (guide: typeof SetupGuideHelper) => unknown) =>
  tryAndLog('The setup guide', async () => {
    const module = await import('./SetupGuideHelper');
    await act(module.SetupGuideHelper);
  });
