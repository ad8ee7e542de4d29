import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {AppEventBus} from '@/core/AppEventBus';
import {useOnMount} from '@/src/app/Components/useOnMount';

const percentage = () => Math.round(SetupGuideController.instance.getPercentageCompleted() * 100);

export function useSettingsSetupStatusViewController() {
  const [progress, setProgress] = useState(percentage);

  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.SETUP_GUIDE._UPDATE, () => setProgress(percentage()));
    return () => subscription.remove();
  });
  return {progress};
}
