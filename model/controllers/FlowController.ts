import {rootStore} from '@/stores/rootStore';
import {createTemplate, deleteFlow, publishFlow, rename, updateFlowConfiguration} from './flow/changes';
import {createFlowInWorkspaceFromBlank, createFlowInWorkspaceFromTemplate} from './flow/creation';
import {fetchSmartFields, getEntity, getFlow, refreshFlow} from './flow/fetching';
import {
  generateAndStoreFlowEnt,
  getExistingFlowWithId,
  getFlowWithId,
  getScheduledSentDate,
  getSchedulerContainer,
  isFlowExist,
  isFlowValid,
} from './flow/lookup';
import {claimInstantDeposit, updateFlowAndPayment, updateFlowPayment} from './flow/payments';
import {getInvoiceServiceItems, getReusableSmartFileTemplates} from './flow/reuse';
import {sendTestFlow} from './flow/sending';

export {removeFlowScheduledSend} from './flow/sending';

/** Smart files, which the server calls flows. */
export class FlowController {
  private static _instance?: FlowController;

  static get instance() {
    FlowController._instance ??= new FlowController();
    return FlowController._instance;
  }

  getFlowWithId = getFlowWithId;
  isFlowExist = isFlowExist;
  isFlowValid = isFlowValid;
  getExistingFlowWithId = getExistingFlowWithId;
  getSchedulerContainer = getSchedulerContainer;
  getScheduledSentDate = getScheduledSentDate;
  generateAndStoreFlowEnt = generateAndStoreFlowEnt;

  /** The colours that the member mixed, in the order added. */
  getFlowCustomColor = () => rootStore.colorsStore.colors;
  setFlowCustomColor = (color: string) => rootStore.colorsStore.push(color);

  getFlow = getFlow;
  refreshFlow = refreshFlow;
  getEntity = getEntity;
  fetchSmartFields = fetchSmartFields;

  rename = rename;
  publishFlow = publishFlow;
  createTemplate = createTemplate;
  delete = deleteFlow;
  updateFlowConfiguration = updateFlowConfiguration;

  createFlowInWorkspaceFromTemplate = createFlowInWorkspaceFromTemplate;
  createFlowInWorkspaceFromBlank = createFlowInWorkspaceFromBlank;

  updateFlowPayment = updateFlowPayment;
  updateFlowAndPayment = updateFlowAndPayment;
  claimInstantDeposit = claimInstantDeposit;
  getReusableSmartFileTemplates = getReusableSmartFileTemplates;
  getInvoiceServiceItems = getInvoiceServiceItems;
  static sendTestFlow = sendTestFlow;
}
