import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSetupGuideUpdated} from '@/src/routes/public/SetupGuideProgress/useSetupGuideUpdated';
import {useOnLoggedInLoad} from './useOnLoggedInLoad';

const PAGE = 'my_projects_tab';

/** The menu comes with the first press: a second one meets the sheet, or a presenter that refuses to open it twice. */
async function openCreateMenu() {
  const {AppViewController} = await import('@/controllers/Create/AppViewController');
  await AppViewController.showCreateModal();
}

/** The tab does not wait for its script. */
async function checkForUpdate() {
  const {checkIfNeedToUpdateApp} = await import('@/controllers/App/checkIfNeedToUpdateApp');
  await checkIfNeedToUpdateApp();
}

/** What the tab sets off when it first shows, and its button. */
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
