/*
 * Opens the message composer for a file, with the callbacks that keep the rest of the app up to
 * date. The project is reloaded after sending, and cancelling a scheduled send is passed on to the
 * page.
 */
import {ScheduleSendCommands} from '@/bridge/ScheduleSendCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {FlowController} from '@/model/controllers/FlowController';
import {reloadProject} from './reloadProject';

interface FlowInEmail {
  componentId: string;
  workspaceId?: string;
  flowId: string;
  createType?: string;
  template?: object;
  onSend(): void;
}

const IM_INTERESTED = 1;

/**
 * `more` holds `createType` and `onSend`. It is spread first, so it can't replace the fields set
 * below.
 */
export const pushFlowToMessageComposerScreen = ({
  componentId,
  flowId,
  workspaceId = '',
  template,
  ...more
}: FlowInEmail) =>
  ComposerViewController.pushMessageComposerScreen(componentId, {
    ...more,
    workspaceId,
    isOpeningStandaloneFile: true,
    qnFlowWrapper: {flowId, type: 'flow'},
    decisionType: IM_INTERESTED,
    // Without a template this returns undefined.
    getEmailTemplate: () => template,
    postSendCallback: reloadProject,
    onCancelScheduleSend: () => injectJavaScript(ScheduleSendCommands.cancelScheduleSendUIOnly()),
    scheduledToBeSent: FlowController.getFlowWithId(flowId)?.scheduledToBeSent,
  });
