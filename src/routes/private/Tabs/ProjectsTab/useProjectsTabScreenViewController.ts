import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSetupGuideUpdated} from '@/src/routes/public/SetupGuideProgress/useSetupGuideUpdated';
import {useOnLoggedInLoad} from './useOnLoggedInLoad';

const PAGE = 'my_projects_tab';

/** The first tap loads the menu's code. The presenter prevents a second tap from opening the menu twice. */
async function openCreateMenu() {
  const {AppViewController} = await import('@/controllers/Create/AppViewController');
  await AppViewController.showCreateModal();
}

/** Loaded separately, so that the tab doesn't have to wait for this code. */
async function checkForUpdate() {
  const {checkIfNeedToUpdateApp} = await import('@/controllers/App/checkIfNeedToUpdateApp');
  await checkIfNeedToUpdateApp();
}

export function useProjectsTabScreenViewController(componentId: string) {
  useOnLoggedInLoad();
  useSetupGuideUpdated(componentId, PAGE, 'projectsTab');
  useOnMount(() => {
    void tryAndLog('The check for an update', checkForUpdate);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'User Session');
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, PAGE, {page: PAGE});
  });

  return {onPlusPress: () => void openCreateMenu()};
}
