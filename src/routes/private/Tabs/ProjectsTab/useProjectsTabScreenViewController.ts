import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSetupGuideUpdated} from '@/src/routes/public/SetupGuideProgress/useSetupGuideUpdated';
import {useOnLoggedInLoad} from './useOnLoggedInLoad';

const PAGE = 'my_projects_tab';

/**
 * The code of the menu is loaded by the first tap. A second tap can't open the menu twice, because the presenter
 * prevents it.
 */
async function openCreateMenu() {
  const {AppViewController} = await import('@/controllers/Create/AppViewController');
  await AppViewController.showCreateModal();
}

/** Loaded separately, so that the tab doesn't have to wait for this code. */
async function checkForUpdate() {
  const {checkIfNeedToUpdateApp} = await import('@/controllers/App/checkIfNeedToUpdateApp');
  await checkIfNeedToUpdateApp();
}

/** Starts what has to run when the tab is first shown, and handles its button. */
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
