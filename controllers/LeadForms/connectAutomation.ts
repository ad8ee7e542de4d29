import {attempt} from '@/core/attempt';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowService} from '@/model/services/FlowService';
import {rootStore} from '@/stores/rootStore';

/** Lets an automation follow the open lead form. Rejects only when the server has not connected it. */
export async function connectAutomation(automationId: string) {
  const form = rootStore.leadForms.currentItem;
  if (!form) throw new Error('no lead form is open');
  await FlowService.setAutomationOnLeadForm(String(form._id), automationId, true);
  rootStore.leadForms.setCurrentItem({...form, public_flow_workflow_id: automationId});
  await attempt('Reloading the lead forms', CompanyController.fetchLeadForms);
}
