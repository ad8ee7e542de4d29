/*
 * Builds actions that call functions of the web app by name. Most pass through `callOf` and
 * `defaultAction`, and optional arguments are left out of the call when missing. `keepAlive` uses
 * `forcedAction`, which takes the bare name.
 */
import {callOf, WebViewActionGenerators} from './WebViewActionGenerators';

const {defaultAction, forcedAction} = WebViewActionGenerators;

export const WebAppCommands = {
  /** Opens a classic file. */
  goToFile: ({fileId, params}: {fileId: string; params?: object}) =>
    defaultAction({action: callOf('goToWorkspaceFile', fileId, ...(params ? [params] : []))}),

  switchCompany: (companyId: string) => defaultAction({action: callOf('switchCompany', companyId)}),
  healthCheck: () => defaultAction({action: callOf('healthCheck')}),
  notifyAppLoadedAck: () => defaultAction({action: callOf('notifyAppLoadedAck')}),
  keepAlive: () => forcedAction('keepAlive'),
};
