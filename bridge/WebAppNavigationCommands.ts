import {callOf, WebViewActionGenerators} from './WebViewActionGenerators';

/** A page of the web application. It tells when it stands, so that its cover can go. */
const page = (method: string, ...args: unknown[]) =>
  WebViewActionGenerators.actionWithResponse({action: callOf(method, ...args)});

/** The pages that screens of the app show. */
export const WebAppNavigationCommands = {
  goToPayments: () => page('goToPayments'),
  goToProfitAndLoss: () => page('goToProfitAndLoss'),
  goToReports: () => page('goToReports'),
  goToBankDetails: () => page('goToBankDetails'),
  goToYearInReviewPage: () => page('goToYearInReviewPage'),
  goToWorkspacePayments: ({workspaceId, eventId}: {workspaceId: string; eventId: string}) =>
    page('goToWorkspace', workspaceId, eventId, 'payments'),
  goToNetworkProject: ({projectId}: {projectId: string}) => page('goToNetworkProject', projectId),
  goToOpportunity: ({opportunities}: {opportunities: string[]}) =>
    page('goToOpportunities', {opportunity_ids: opportunities.join()}),
  goToFileWithResponse: ({fileId, params}: {fileId: string; params?: object}) =>
    page('goToWorkspaceFile', fileId, ...(params ? [params] : [])),
};
