import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {AppController} from '@/controllers/App/AppController';
import {AppStateController} from '@/controllers/App/AppStateController';
import {showDeepLinkingNavigateModal} from '@/controllers/App/showDeepLinkingNavigateModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';

const TABS = {
  projects: PrivateRoutes.ProjectsTabScreen,
  tools: PrivateRoutes.ToolsTab,
  notifications: PrivateRoutes.Notifications,
};

/** The tab bar has no id of its own, so this sets the current tab through a screen that is inside it. */
const navigateToSingleNav = (route: string) =>
  void Navigation.mergeOptions(NOTIFICATIONS_TAB_COMPONENT, {
    bottomTabs: {currentTabIndex: AppController.getTabIndex(route)},
  });

/** If the app was in the background, the member may have unfinished work. Then they're asked before the tab changes. */
export function selectTab(destination: keyof typeof TABS) {
  const onDone = () => navigateToSingleNav(TABS[destination]);
  if (AppStateController.hasBeenInBackground) return showDeepLinkingNavigateModal({onDone, destination});
  onDone();
}
