/*
 * Loads lists of the company from the server into the stores. Each function takes a check from the
 * store's request tracker before it sends the request, and writes to the store only if that check
 * still holds when the response arrives.
 */
import {LatestRequest} from '@/core/LatestRequest';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {CompanyService} from '@/model/services/CompanyService';
import {rootStore} from '@/stores/rootStore';
import {connectedCompanyId} from './connectedCompany';

export async function fetchRecentlySentFlows() {
  const isCurrent = rootStore.flowTemplatesStore.requests.start();
  const flows = await CompanyService.getRecentlySentFlows();
  if (isCurrent()) rootStore.flowTemplatesStore.setRecentlySentFlows(flows);
  // Callers get the response even if the store has skipped it.
  return flows;
}

export async function fetchAllMyFlowTemplates() {
  const isCurrent = rootStore.flowTemplatesStore.requests.start();
  const templates = await CompanyService.getFlowTemplates(connectedCompanyId());
  if (isCurrent()) rootStore.flowTemplatesStore.setTemplates(templates);
  return templates;
}

/**
 * Separate from `leadForms.requests`, which loading the automations also uses, so only reloads of
 * the forms compete here.
 */
const reloadsOfForms = new LatestRequest();

/** The member can turn forms on and off during this request, so an older response must not replace a newer one. */
export async function fetchLeadForms() {
  const isCurrent = rootStore.leadForms.requests.start();
  const isNewest = reloadsOfForms.startLatest();
  const forms = await CompanyService.getLeadForms(connectedCompanyId());
  // With two overlapping reloads, only the later one may write, whichever response arrives last.
  if (isCurrent() && isNewest()) rootStore.leadForms.setLeadForms(forms);
}

export async function fetchAutomations() {
  const isCurrent = rootStore.leadForms.requests.start();
  const {workflows} = await CompanyService.getAutomations(connectedCompanyId());
  if (isCurrent()) rootStore.leadForms.setAutomations(workflows as RawRecord[]);
}
