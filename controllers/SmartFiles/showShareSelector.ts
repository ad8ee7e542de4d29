import {EntityUINames} from '@/constants/EntityUINames';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {pushFlowToMessageComposerScreen} from './pushFlowToMessageComposerScreen';
import {reloadProject} from './reloadProject';

interface SharedFlow {
  componentId: string;
  workspaceId?: string;
  flowId: string;
  createType?: string;
}

/** Asks how clients get the file: in a letter, or by its link. */
export function showShareSelector(flow: SharedFlow) {
  const {flowId, workspaceId} = flow;
  const hasLink = !!FlowController.instance.getFlowWithId(flowId, true)?.flowUrl;
  const getLink = () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.FlowGetUrl},
      {flowId, workspaceId, onPublish: reloadProject},
    );
  return ActionSheetPresenter.showListPicker({
    title: `Share ${EntityUINames.FILE_SINGLE} with project participants`,
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'flow_action_sheet', pageName: 'Flow Share Selector Action Sheet Screen'},
    getData: () => [
      {
        title: 'Send Email',
        icon: 'send',
        callBack: () => pushFlowToMessageComposerScreen({...flow, onSend: reloadProject}),
      },
      {title: hasLink ? 'Share Link' : 'Create Link', icon: 'link', callBack: getLink},
    ],
  });
}
