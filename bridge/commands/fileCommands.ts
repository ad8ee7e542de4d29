import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './command';

const {ACTIONS_NAME, OUTBOUND} = WEBVIEW_API.FLOW;

interface OpenedFlow {
  flow: {id: string; companyId?: string; status?: string; flowUrl?: string};
  user: {systemUserType?: unknown; companyId?: string | null};
}

const opening = ({flow, user}: OpenedFlow) => ({
  flow: {_id: flow.id, company_id: flow.companyId, status: flow.status, flow_url: flow.flowUrl},
  user: {system_user_type: user.systemUserType, company: {_id: user.companyId}},
});

/** A smart file as a whole: opened, checked, published, undone and closed. */
export const fileCommands = {
  goToFlow: (data: OpenedFlow) => command(ACTIONS_NAME._GO_TO_FLOW, opening(data)),
  /** As a client sees it; in active mode what was published last. */
  goToFlowPreview({activeMode = false, ...data}: OpenedFlow & {activeMode?: boolean}) {
    const {flow, user} = opening(data);
    return command(ACTIONS_NAME._GO_TO_FLOW_PREVIEW, {flow: {...flow, active_mode: activeMode}, user});
  },
  flowClosed: () => command(ACTIONS_NAME._FLOW_CLOSED),

  goToEditTab: () => command(ACTIONS_NAME._GO_TO_TAB, {action: OUTBOUND.TARGET._EDIT}),
  /** With the flag it goes to the payments there. */
  goToResponsesTab: (showResponses?: boolean) =>
    command(ACTIONS_NAME._GO_TO_TAB, {action: 'responses', ...(showResponses && {tab: 'responses'})}),

  checkFlowValidity: () => command(ACTIONS_NAME._VALIDATE_FLOW, {shouldPublish: false}),
  checkFlowValidityAndPublish: () => command(ACTIONS_NAME._VALIDATE_FLOW, {shouldPublish: true}),
  publishFlow: () => command(ACTIONS_NAME._PUBLISH_FLOW),
  publishAfterShare: () => command(ACTIONS_NAME._PUBLISH_FLOW_AFTER_SHARE),
  mergeFlowRevisions: () => command(ACTIONS_NAME._MERGE_FLOW_REVISIONS),

  flowUndoAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'undo'}),
  flowRedoAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'redo'}),
  /** Back to what clients see. */
  flowClearAction: () => command(ACTIONS_NAME._EDIT_ACTION, {action: 'clear'}),

  /** Gives back the time that a client has booked, and tells them. */
  cancelSession: (session: {variableId: string; flowId: string | null}) =>
    command(OUTBOUND.SCHEDULER._CANCEL_SESSION, session),
};
