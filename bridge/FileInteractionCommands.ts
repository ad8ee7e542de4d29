/*
 * Builds the commands that the app gives to the page with a classic file. Each function passes an
 * action name to `command`, some with data, and returns the result. Nothing is stored here, so the
 * caller is responsible for the order, such as entering the client view before leaving it.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {command} from './commands/command';

const {OUTBOUND} = EVENT.WORKSPACE_FILE;

/** Commands for classic files, and for the file with which a new member tries the builder. */
export const FileInteractionCommands = {
  showClientView: () => command('file_go_to_client_view'),
  exitClientView: () => command('file_exit_client_view'),
  goToStep: ({step}: {step: 'proposal' | 'contract' | 'pay'}) => command(OUTBOUND._FILE_GO_TO_STEP, {step}),

  // The object is the whole payload and isn't wrapped in a field, unlike `step` above.
  updateAgreementField: ({eventData}: {eventData: object}) => command(OUTBOUND._EDIT_AGREEMENT_FIELD, eventData),
  editAgreementFieldCancel: () => command(OUTBOUND._EDIT_AGREEMENT_FIELD_CANCEL),
  validateAgreement: () => command(OUTBOUND._VALIDATE_AGREEMENT),
  // Can be called without an argument. `refresh_workspace` is then undefined, not false.
  updateAgreement: ({shouldRefreshWorkspace}: {shouldRefreshWorkspace?: boolean} = {}) =>
    command(OUTBOUND._UPDATE_AGREEMENT, {refresh_workspace: shouldRefreshWorkspace}),
  updateHeader: () => command('file_update_header'),
  signCancel: () => command(OUTBOUND._SIGNATURE_CANCELED),
  signCompleted: () => command(OUTBOUND._SIGNATURE_COMPLETED),

  startOnboarding: () => command(ACTIONS_NAME._START_ONBOARDING),
  showFlowAfterOnboarding: () => command(ACTIONS_NAME._CUSTOMIZE_FLOW_AFTER_ONBOARDING),
};
