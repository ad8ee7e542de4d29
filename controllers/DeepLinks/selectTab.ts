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

/** The bar is reached through any screen that stands in it. */
const navigateToSingleNav = (route: string) =>
  void Navigation.mergeOptions(NOTIFICATIONS_TAB_COMPONENT, {
    bottomTabs: {currentTabIndex: AppController.getTabIndex(route)},
  });

/** Who has been away may be in the middle of something: they are asked before the tab changes. */
export function selectTab(destination: keyof typeof TABS) {
  const onDone = () => navigateToSingleNav(TABS[destination]);
  if (AppStateController.hasBeenInBackground) return showDeepLinkingNavigateModal({onDone, destination});
  onDone();
}
