import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {reloadProject} from './reloadProject';

/** Shows the file's link. If it has none yet, the member can publish the file to create one. */
export const showFlowGetUrl = (flow: {flowId: string; workspaceId?: string}) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.FlowGetUrl}, {...flow, onPublish: reloadProject});
