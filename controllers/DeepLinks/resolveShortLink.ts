import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {openWithFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {showWorkspaceWithJustId} from '@/controllers/Projects/openProject';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {DeepLinkService} from './DeepLinkService';
import type {IncomingLink} from './LinkHandler';

type Target = {workspaceId?: string; flowId?: string; fileId?: string; paymentId?: string};

const SHORT_LINK = /\/app\/link\/resolve\/([0-9a-f]{24})\/([0-9a-f-]{36})(?=[?#]|$)/;

/** The function that opens the link's target, and its name in the analytics. A payment has priority over its file. */
function openerOf({workspaceId, flowId, fileId, paymentId}: Target): [type: string, open: () => unknown] | undefined {
  if (paymentId) {
    const file = fileId ? {fileId} : {flowId: flowId ?? ''};
    return [
      fileId ? 'file_payment' : 'flow',
      () => PaymentViewActions.showPayment({...file, ...(workspaceId && {workspaceId}), paymentId}),
    ];
  }
  if (fileId) return ['file', () => showFile(fileId)];
  if (flowId) return ['flow', () => showFlow({flowId, workspaceId, isModal: true, isOpeningStandaloneFile: true})];
  if (workspaceId) return ['workspace', () => showWorkspaceWithJustId(workspaceId)];
}

/** Only the server knows what a short link points to. If the app can't show it, the link opens in the browser. */
export async function resolveShortLink({link}: IncomingLink) {
  const [, id, token] = SHORT_LINK.exec(link) ?? [];
  if (!id) return false;
  const opener = openerOf(toCamelCaseKeys<Target>(await DeepLinkService.linkResolve({id, token})));
  const [type, open] = opener ?? ['unsupported', () => DeepLinkingController.openExternalDeepLink(link)];
  void openWithFailureNotice(open);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'deep_linking_open_resolver', {type});
  return !!opener;
}
