import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {checkIfNeedToUpdateApp} from '@/controllers/App/checkIfNeedToUpdateApp';
import {openStorePage} from '@/controllers/RateApp/openStorePage';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

/**
 * After one prompt was shown, no other opens until the next start of the app. But if something else removes the screen
 * of a required update, the app checks again and reopens it.
 */
export function useUpdateGate(type: 'force_update' | 'soft_update') {
  const track = (event: string, action = 'update_banner') =>
    QNAnalyticsController.newTrackWithProperties(event, action, {page: 'update_banner', type});

  useOnMount(() => {
    track(ANALYTICS_EVENT_NAMES._LOAD);
    rootStore.sessionStore.setUpdateAppPromptOpen(true);
    if (type === 'soft_update') return;
    return () => {
      rootStore.sessionStore.setUpdateAppPromptOpen(false);
      void checkIfNeedToUpdateApp();
    };
  });

  const onGoToStore = () => {
    track(ANALYTICS_EVENT_NAMES._ACTION, 'update_banner_go_to_store');
    void openStorePage();
  };
  return {track, onGoToStore};
}
