/*
 * Supplies the completed percentage of the setup guide, from the new guide's progress if the
 * member has that guide, and otherwise from local state that follows update events.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {hasNewSetupGuide} from '@/controllers/SetupGuide/hasNewSetupGuide';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {getProgressBarState} from '@/controllers/SetupGuide/setupGuideProgress';
import {AppEventBus} from '@/core/AppEventBus';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/**
 * A fraction of 0.456 becomes 46.
 */
const percentage = () => Math.round(SetupGuideController.getPercentageCompleted() * 100);

export function useSettingsSetupStatusViewController() {
  // Passed as a function, so React calls it only for the first render.
  const [progress, setProgress] = useState(percentage);

  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.SETUP_GUIDE._UPDATE, () => setProgress(percentage()));
    return () => subscription.remove();
  });
  return {progress: hasNewSetupGuide() ? getProgressBarState() : progress};
}
