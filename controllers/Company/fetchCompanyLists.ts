import {attempt} from '@/core/attempt';
import {CompanyController} from '@/model/controllers/CompanyController';

/** What the tools offer of the connected business. A list that fails now comes with its next read. */
export function fetchCompanyLists() {
  void attempt('Recently sent smart files', CompanyController.fetchRecentlySentFlows);
  void attempt('Smart-file templates', CompanyController.fetchAllMyFlowTemplates);
  void attempt('Lead forms', CompanyController.fetchLeadForms);
  void attempt('Automations', CompanyController.fetchAutomations);
}
