import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {checkIfNeedToUpdateApp} from '@/controllers/App/checkIfNeedToUpdateApp';
import {openStorePage} from '@/controllers/RateApp/openStorePage';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

/**
 * What both gates do. Once one has been shown, no other comes before the next start, unless something else has taken
 * away the one that must stand.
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
