import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {reloadProject} from './reloadProject';

/** Offers the file's link, and publishes the file when it has none yet. */
export const showFlowGetUrl = (flow: {flowId: string; workspaceId?: string}) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.FlowGetUrl}, {...flow, onPublish: reloadProject});
