import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';

/** What the tools offer of the connected business. A list that fails now comes with its next read. */
export function fetchCompanyLists() {
  void tryAndLog('Recently sent smart files', CompanyController.fetchRecentlySentFlows);
  void tryAndLog('Smart-file templates', CompanyController.fetchAllMyFlowTemplates);
  void tryAndLog('Lead forms', CompanyController.fetchLeadForms);
  void tryAndLog('Automations', CompanyController.fetchAutomations);
}
