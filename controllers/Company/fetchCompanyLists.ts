import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';

/** If a list fails to load, it loads the next time it is needed. */
export function fetchCompanyLists() {
  void tryAndLog('Recently sent smart files', CompanyController.fetchRecentlySentFlows);
  void tryAndLog('Smart-file templates', CompanyController.fetchAllMyFlowTemplates);
  void tryAndLog('Lead forms', CompanyController.fetchLeadForms);
  void tryAndLog('Automations', CompanyController.fetchAutomations);
}
