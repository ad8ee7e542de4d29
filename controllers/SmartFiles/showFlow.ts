/*
 * Decides how a requested file can be opened. A file of the connected company, or one whose
 * company isn't known yet, opens directly. For a file of another company of the member there is an
 * offer to switch, and for the rest an offer to view the public page, or an alert if there is
 * none.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {MultiBrandController} from '@/controllers/Company/MultiBrandController';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {showAlert} from '@/platform/dialogs';
import {openSmartFile} from './openSmartFile';
import type {LoadedFlow, SmartFileScreenData} from './SmartFileScreenData';

interface ShownFlow {
  flowId: string;
  workspaceId?: string;
  isOpeningStandaloneFile?: boolean;
  isModal?: boolean;
  hideAttachButton?: boolean;
  isFromContractSignedPush?: boolean;
}

type ExistingFlow = ShownFlow & Partial<SmartFileScreenData>;

/** Opens a file without checking to which company it belongs. */
export function showExistingFlow(
  {flowId, isFromContractSignedPush, ...given}: ExistingFlow,
  componentId?: string,
): Promise<void> {
  // The order matters: `given` can replace the two defaults above it, but not the fields below it.
  // `showFlowPreview` relies on this to send its own `webviewAction`. A key that is given as
  // undefined replaces a default too.
  const data: SmartFileScreenData = {
    isModal: true,
    webviewAction: FlowBuilderCommands.goToFlow,
    ...given,
    originalFlowId: flowId,
    // The file is loaded when this is called, not when the screen is opened.
    getEntity: () => FlowController.getEntity(flowId) as Promise<LoadedFlow>,
    flowAnalyticsParams: {smart_file_load_type: 'exists', workspace_load_type: 'exists'},
  };
  return openSmartFile(data, {isFromContractSignedPush}, componentId);
}

/**
 * If the file belongs to another company of the member, they are asked to switch to it first. If the app doesn't know
 * the file yet, this happens after it has loaded.
 */
export function showFlow(request: ShownFlow, componentId?: string): Promise<void> | void {
  const flow = FlowController.getFlowWithId(request.flowId, true);
  // A known file without a company is treated like an unknown one.
  if (!flow?.companyId || flow.companyId === CompanyController.getConnectedCompanyId()) {
    // `openAgain` repeats the whole check with the same request, which can end differently once
    // the file is known.
    return showExistingFlow({...request, openAgain: () => showFlow(request, componentId)}, componentId);
  }
  const company = ownCompany(flow.companyId);
  // From here on there is only an alert, so the caller gets no promise to wait for.
  if (company) return offerSwitch(company, request);
  if (flow.flowUrl) return offerPublicPage(flow.flowUrl);
  showAlert('Could not open the Smart-File');
}

function ownCompany(companyId: string) {
  const member = UserController.getConnectedUser();
  // A connected user without `companies` has no other company, so the result is undefined.
  return 'companies' in member ? member.companies?.find(({id}) => id === companyId) : undefined;
}

/**
 * True only if switching would help: a file without a company, of the connected company or of a
 * company that isn't the member's gives false.
 */
export const isOfOtherOwnCompany = ({companyId}: LoadedFlow) =>
  !!companyId && companyId !== CompanyController.getConnectedCompanyId() && !!ownCompany(companyId);

function offerSwitch({id, name}: {id: string; name?: string | null}, request: ShownFlow) {
  // The switch has to finish before the file opens. If it fails, the member gets an alert and the
  // file stays closed.
  const enter = async () => {
    try {
      await MultiBrandController.switchCompanyBrand(id);
    } catch (error) {
      Log.error('The company of a smart file could not be entered', error);
      return showAlert('Failed to switch company');
    }
    // The switch has closed the screen below, so the file can only open in a modal.
    await showExistingFlow({...request, isModal: true});
  };
  showAlert(
    'Switch company?',
    `\nYou are trying to access a smart file that belongs to a different company of yours - ${name}.\n\n` +
      'To view the file, switch companies.',
    [
      {text: 'Switch & view file', onPress: enter},
      {text: 'Don’t switch', style: 'cancel'},
    ],
  );
}

function offerPublicPage(flowUrl: string) {
  const onPress = async () => {
    // A falsy result means that the page didn't open, and this is logged.
    if (!(await openExternalUrl(flowUrl))) Log.log('An error occurred', flowUrl);
  };
  showAlert(
    'This smart file is not associated with any of your companies.',
    'Therefore, you are able to only to view this file and not edit it.',
    [
      {text: 'View File', onPress},
      {text: 'Cancel', style: 'cancel'},
    ],
  );
}
