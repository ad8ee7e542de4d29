import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';

/** Loads the company's lists for the tools. If a list fails to load, it loads the next time it is needed. */
export function fetchCompanyLists() {
  void tryAndLog('Recently sent smart files', CompanyController.fetchRecentlySentFlows);
  void tryAndLog('Smart-file templates', CompanyController.fetchAllMyFlowTemplates);
  void tryAndLog('Lead forms', CompanyController.fetchLeadForms);
  void tryAndLog('Automations', CompanyController.fetchAutomations);
}
