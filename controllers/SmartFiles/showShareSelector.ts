/*
 * Offers to share a file by email or by its link. The template lookup and the project's inquiry
 * request start before the picker opens, so they run while the member is choosing. The email row
 * then waits for the template, while the link row needs neither result.
 */
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {EmailTemplateController} from '@/controllers/Emails/EmailTemplateController';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {pushFlowToMessageComposerScreen} from './pushFlowToMessageComposerScreen';
import {reloadProject} from './reloadProject';
import {showFlowGetUrl} from './showFlowGetUrl';

interface SharedFlow {
  componentId: string;
  workspaceId?: string;
  flowId: string;
  createType?: string;
}

/** The email template that the company has chosen for this file. Without one, the email starts as usual. */
async function defaultEmailOf(flowId: string) {
  // A missing file, a missing configuration and a value that isn't a string all count as no
  // template.
  const templateId = FlowController.getFlowWithId(flowId, true)?.configuration?.defaultEmailTemplateId;
  if (typeof templateId !== 'string') return undefined;
  // A failed request becomes undefined too, so the email row's `await` can't reject and the
  // composer still opens.
  return EmailTemplateController.getEmail(templateId).catch(() => undefined); // `getEmail` has already logged its error
}

export function showShareSelector(flow: SharedFlow) {
  const {flowId, workspaceId} = flow;
  // Only selects the title of the second row, "Share Link" or "Create Link"; both open the same
  // sheet.
  const hasLink = !!FlowController.getFlowWithId(flowId, true)?.flowUrl;
  const email = defaultEmailOf(flowId);
  // The composer can offer the reply that the server has drafted.
  if (workspaceId) void InquiryDataController.getProjectInquiryData(workspaceId);
  return ActionSheetPresenter.showListPicker({
    title: `Share ${EntityUINames.FILE_SINGLE} with project participants`,
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'flow_action_sheet', pageName: 'Flow Share Selector Action Sheet Screen'},
    getData: () => [
      {
        title: 'Send Email',
        icon: 'send',
        testID: TestIds.FLOW.BUILDER._SEND_EMAIL,
        callBack: async () => pushFlowToMessageComposerScreen({...flow, template: await email, onSend: reloadProject}),
      },
      {
        title: hasLink ? 'Share Link' : 'Create Link',
        icon: 'link',
        callBack: () => showFlowGetUrl({flowId, workspaceId}),
      },
    ],
  });
}
