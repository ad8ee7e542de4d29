/*
 * Builds script calls that move the hosted web application to one of its pages. Each command
 * becomes text such as `goToReports()`, which `actionsFactory` later wraps into a script. The
 * method names start with `goTo`, and `injectJavaScript` relies on that prefix to treat a waiting
 * command as one that opens something.
 */
import {callOf, WebViewActionGenerators} from './WebViewActionGenerators';

/** The page reports when it has loaded, and the screen then removes its cover. */
const page = (method: string, ...args: unknown[]) =>
  WebViewActionGenerators.actionWithResponse({action: callOf(method, ...args)});

export const WebAppNavigationCommands = {
  goToPayments: () => page('goToPayments'),
  goToProfitAndLoss: () => page('goToProfitAndLoss'),
  goToReports: () => page('goToReports'),
  goToBankDetails: () => page('goToBankDetails'),
  goToYearInReviewPage: () => page('goToYearInReviewPage'),
  goToWorkspacePayments: ({workspaceId, eventId}: {workspaceId: string; eventId: string}) =>
    page('goToWorkspace', workspaceId, eventId, 'payments'),
  goToNetworkProject: ({projectId}: {projectId: string}) => page('goToNetworkProject', projectId),
  // The IDs travel as one text: `['a', 'b']` becomes
  // `goToOpportunities({"opportunity_ids":"a,b"})`.
  goToOpportunity: ({opportunities}: {opportunities: string[]}) =>
    page('goToOpportunities', {opportunity_ids: opportunities.join()}),
  goToFileWithResponse: ({fileId, params}: {fileId: string; params?: object}) =>
    page('goToWorkspaceFile', fileId, ...(params ? [params] : [])),
};
