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
  /** Opened for itself, not to be attached to a letter. */
  isOpeningStandaloneFile?: boolean;
  isModal?: boolean;
  hideAttachButton?: boolean;
  isFromContractSignedPush?: boolean;
}

type ExistingFlow = ShownFlow & Partial<SmartFileScreenData>;

/** Opens a file whatever company it belongs to. */
export function showExistingFlow(
  {flowId, isFromContractSignedPush, ...given}: ExistingFlow,
  componentId?: string,
): Promise<void> {
  const data: SmartFileScreenData = {
    isModal: true,
    webviewAction: FlowBuilderCommands.goToFlow,
    ...given,
    originalFlowId: flowId,
    getEntity: () => FlowController.getEntity(flowId) as Promise<LoadedFlow>,
    flowAnalyticsParams: {smart_file_load_type: 'exists', workspace_load_type: 'exists'},
  };
  return openSmartFile(data, {isFromContractSignedPush}, componentId);
}

/**
 * Opens a smart file: on the stack of a screen, or in a modal. One of the member's other companies has to be entered
 * first; a file that is not known yet opens at once and asks when it has told whose it is.
 */
export function showFlow(request: ShownFlow, componentId?: string): Promise<void> | void {
  const flow = FlowController.getFlowWithId(request.flowId, true);
  if (!flow?.companyId || flow.companyId === CompanyController.getConnectedCompanyId()) {
    return showExistingFlow({...request, openAgain: () => showFlow(request, componentId)}, componentId);
  }
  const company = ownCompany(flow.companyId);
  if (company) return offerSwitch(company, request);
  if (flow.flowUrl) return offerPublicPage(flow.flowUrl);
  showAlert('Could not open the Smart-File');
}

function ownCompany(companyId: string) {
  const member = UserController.getConnectedUser();
  return 'companies' in member ? member.companies?.find(({id}) => id === companyId) : undefined;
}

/** Whether the file is one of another company that the member has. */
export const isOfOtherOwnCompany = ({companyId}: LoadedFlow) =>
  !!companyId && companyId !== CompanyController.getConnectedCompanyId() && !!ownCompany(companyId);

function offerSwitch({id, name}: {id: string; name?: string | null}, request: ShownFlow) {
  const enter = async () => {
    try {
      await MultiBrandController.switchCompanyBrand(id);
    } catch (error) {
      Log.error('The company of a smart file could not be entered', error);
      return showAlert('Failed to switch company');
    }
    // The switch has closed the screen from which it was asked for.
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
