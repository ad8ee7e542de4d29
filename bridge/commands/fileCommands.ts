/*
 * Builds the commands that open, close, check, publish and edit a smart file. The two opening
 * commands share `opening`, which translates the app's fields into those of the page. Several
 * others share one event and differ only in its data.
 */
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './command';

const {ACTIONS_NAME, OUTBOUND} = WEBVIEW_API.FLOW;

interface OpenedFlow {
  flow: {id: string; companyId?: string; status?: string; flowUrl?: string};
  user: {systemUserType?: unknown; companyId?: string | null};
}

/**
 * Missing fields disappear when the command becomes JSON: `{flow: {id: 'new'}, user: {}}` is sent
 * as `{"flow":{"_id":"new"},"user":{"company":{}}}`.
 */
const opening = ({flow, user}: OpenedFlow) => ({
  flow: {_id: flow.id, company_id: flow.companyId, status: flow.status, flow_url: flow.flowUrl},
  user: {system_user_type: user.systemUserType, company: {_id: user.companyId}},
});

export const fileCommands = {
  // Send this through `openPageExecutor`. `injectJavaScript` recognises opening commands only by a
  // text that starts with `goTo`, so it would queue this one as an ordinary change.
  goToFlow: (data: OpenedFlow) => command(ACTIONS_NAME._GO_TO_FLOW, opening(data)),
  /** `activeMode` shows the published version instead of the draft. */
  goToFlowPreview({activeMode = false, ...data}: OpenedFlow & {activeMode?: boolean}) {
    const {flow, user} = opening(data);
    return command(ACTIONS_NAME._GO_TO_FLOW_PREVIEW, {flow: {...flow, active_mode: activeMode}, user});
  },
  // Carries no file ID, so the sender must first make sure that its own file is still the open
  // one, as `closeFlow` does.
  flowClosed: () => command(ACTIONS_NAME._FLOW_CLOSED),

  goToEditTab: () => command(ACTIONS_NAME._GO_TO_TAB, {action: OUTBOUND.TARGET._EDIT}),
  /** `showResponses` also scrolls to the payments. */
  goToResponsesTab: (showResponses?: boolean) =>
    command(ACTIONS_NAME._GO_TO_TAB, {action: 'responses', ...(showResponses && {tab: 'responses'})}),

  // The same event as the next command; only `shouldPublish` decides whether publishing is
  // requested as well.
  checkFlowValidity: () => command(ACTIONS_NAME._VALIDATE_FLOW, {shouldPublish: false}),
  checkFlowValidityAndPublish: () => command(ACTIONS_NAME._VALIDATE_FLOW, {shouldPublish: true}),
  publishFlow: () => command(ACTIONS_NAME._PUBLISH_FLOW),
  publishAfterShare: () => command(ACTIONS_NAME._PUBLISH_FLOW_AFTER_SHARE),
  mergeFlowRevisions: () => command(ACTIONS_NAME._MERGE_FLOW_REVISIONS),

  flowUndoAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'undo'}),
  flowRedoAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'redo'}),
  /** Discards the draft's changes and returns to the published version. */
  flowClearAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'clear'}),

  /** Cancels a session that a client has booked, and informs the client. */
  cancelSession: (session: {variableId: string; flowId: string | null}) =>
    command(OUTBOUND.SCHEDULER._CANCEL_SESSION, session),
};
