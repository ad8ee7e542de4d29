import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {WebViewScreens} from '@/bridge/WebViewScreens';

export const showNetworkProject = (projectId: string) =>
  WebViewScreens.showDefaultWebView({
    title: 'Project',
    action: WebAppNavigationCommands.goToNetworkProject({projectId}),
    analyticsData: {mainEvent: 'load', eventName: 'discover_project', pageName: 'Network Project'},
  });
