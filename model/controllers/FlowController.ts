/*
 * Joins the smart file functions of the ./flow modules into one object. Only the two color members
 * have code of their own, and they use the colors store. deleteFlow appears here as delete, a
 * reserved word that can name a property but not a function, and updateFlowStore as
 * updateStoreFlow. removeFlowScheduledSend is exported beside the object, so callers import it by
 * itself.
 */
import {withInstance} from '@/core/withInstance';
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
  updateFlowStore,
} from './flow/lookup';
import {claimInstantDeposit, updateFlowAndPayment, updateFlowPayment} from './flow/payments';
import {getInvoiceServiceItems, getReusableSmartFileTemplates} from './flow/reuse';
import {sendTestFlow} from './flow/sending';

export {removeFlowScheduledSend} from './flow/sending';

/** Smart files, which the server calls flows. */
export const FlowController = withInstance({
  getFlowWithId,
  isFlowExist,
  isFlowValid,
  getExistingFlowWithId,
  getSchedulerContainer,
  getScheduledSentDate,
  generateAndStoreFlowEnt,
  updateStoreFlow: updateFlowStore,

  /** In the order in which they were added. */
  getFlowCustomColor: () => rootStore.colorsStore.colors,
  // Adds the color to the earlier ones and does not replace them, despite the name.
  setFlowCustomColor: (color: string) => rootStore.colorsStore.push(color),

  getFlow,
  refreshFlow,
  getEntity,
  fetchSmartFields,

  rename,
  publishFlow,
  createTemplate,
  delete: deleteFlow,
  updateFlowConfiguration,

  createFlowInWorkspaceFromTemplate,
  createFlowInWorkspaceFromBlank,

  updateFlowPayment,
  updateFlowAndPayment,
  claimInstantDeposit,
  getReusableSmartFileTemplates,
  getInvoiceServiceItems,
  sendTestFlow,
});
