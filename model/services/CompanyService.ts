/*
 * Turns each call into one request to the server and hands back the answer of `api` without
 * changing or storing it. Two small helpers build the start of the path from the company's id, and
 * the methods append the rest. Requests for a template's files go through two shared methods,
 * `getFiles` and `getPayableType`, whose paths differ by one segment. No state is kept here, so
 * the methods can be called in any order.
 */
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {LeadForm} from '@/stores/LeadFormsStore';

/**
 * An invalid id makes `pathSegment` throw while the path is being built, so no request is sent for
 * it.
 */
const companies = (id: string) => `companies/${pathSegment(id)}`;
/** The paths of the lists of smart files and automations begin with "company", and not with "companies". */
const company = (id: string) => `company/${pathSegment(id)}`;

/**
 * The settings as callers name them. `updateCompanySettings` translates them into the server's
 * names.
 */
type Settings = {id?: string; shareTeamMembersCalendar: boolean};

/** Every method is async, so that it rejects instead of throwing if an id is invalid. */
export const CompanyService = {
  getCompanyInfo: async (companyId: string) => api.get(companies(companyId)),
  updateCompanyInfo: async (companyId: string, fields: object) => api.put(companies(companyId), fields),
  // The theme is wrapped in a `theme` key, whereas `updateCompanyInfo` sends its fields as the
  // body itself.
  updateCompanyTheme: async (companyId: string, theme: object) =>
    api.put(`${companies(companyId)}/company_flow_theme`, {theme}),
  getCompanyCustomDomains: async (companyId: string) => api.get(`${companies(companyId)}/company_custom_domain`),

  refreshCompanySettings: async (companyId: string) => api.get(`${companies(companyId)}/settings`),
  // Both values go out on every call, so pass the current calendar setting even if it hasn't
  // changed.
  updateCompanySettings: async (companyId: string, {id, shareTeamMembersCalendar}: Settings) =>
    api.put(`${companies(companyId)}/settings`, {
      company_settings: {_id: id, share_team_members_calendar: shareTeamMembersCalendar},
    }),

  // `kind` goes into the path without `pathSegment`, because its type allows only two fixed words.
  saveCompanyImage: async (companyId: string, kind: 'cover' | 'icon', image: object) =>
    api.post(`${companies(companyId)}/photo/${kind}`, image),
  saveCompanyCoverImage: async (companyId: string, image: object) =>
    CompanyService.saveCompanyImage(companyId, 'cover', image),
  /** Uploads nothing. The response contains the whole library, so this is the way to reload it. */
  saveCompanyAssets: async (companyId: string) => api.post(`${companies(companyId)}/assets`, {filesDetails: []}),

  // The template's id plays no part in the request: calls for two different templates ask for the
  // same path.
  getQuestionnaires: async (companyId: string, _templateId?: string) =>
    api.get(`${companies(companyId)}/questionnaires`),
  getQuestionnaire: async (companyId: string, templateId: string) =>
    CompanyService.getFiles(companyId, WORKSPACE_FILES._QUESTIONNAIRE, templateId),
  getAgreements: async (companyId: string, templateId: string) =>
    CompanyService.getFiles(companyId, WORKSPACE_FILES._AGREEMENT, templateId),
  // Invoices and proposals are read from below `payable`, so they can't go through `getFiles`.
  getInvoices: async (companyId: string, templateId: string) =>
    CompanyService.getPayableType(companyId, WORKSPACE_FILES._INVOICE, templateId),
  getProposals: async (companyId: string, templateId: string) =>
    CompanyService.getPayableType(companyId, WORKSPACE_FILES._PROPOSAL, templateId),
  // For company c1, kind k and template t1, the path has the form companies/c1/k/t1.
  // `getPayableType` would ask for companies/c1/payable/k/t1.
  getFiles: async (companyId: string, kind: string, templateId: string): Promise<RawRecord> =>
    api.get(`${companies(companyId)}/${pathSegment(kind)}/${pathSegment(templateId)}`),
  getPayableType: async (companyId: string, kind: string, templateId: string): Promise<RawRecord> =>
    api.get(`${companies(companyId)}/payable/${pathSegment(kind)}/${pathSegment(templateId)}`),

  // The company's id is sent twice, in the path and as a parameter.
  getFlowByTemplate: async ({companyId, sourceFlowId}: {companyId: string; sourceFlowId: string}) =>
    api.get<RawRecord & {_id: string}>(`${companies(companyId)}/flow_by_source_flow`, {
      source_flow_id: sourceFlowId,
      company_id: companyId,
    }),
  // An empty `folder_id` becomes undefined, so it means the same as leaving the folder out.
  getFlowTemplates: async (companyId: string, folder_id?: string) =>
    api.get<RawRecord[]>(`${company(companyId)}/flows`, {flow_type: 'template', folder_id: folder_id || undefined}),
  // Shares its path with `getFlowTemplates` and `getLeadForms`. Only the parameters decide which
  // list comes back.
  getFlowStarred: async (companyId: string) =>
    api.get<RawRecord[]>(`${company(companyId)}/flows`, {flow_type: 'template', filters: 'starred'}),
  getLeadForms: async (companyId: string) =>
    api.get<LeadForm[]>(`${company(companyId)}/flows`, {flow_type: 'public_flow'}),
  getAutomations: async (companyId: string) => api.get(`${company(companyId)}/workflows`),
  // The path names no company, and the request asks for at most 9 flows.
  getRecentlySentFlows: async () => api.get<RawRecord[]>('flows/recently_sent', {limit: 9}),

  // The snake case arguments double as the names of the request's parameters, so renaming one
  // changes the request.
  getRefundDate: async (companyId: string, file_id: string, payment_id: string) =>
    api.get(`${companies(companyId)}/refund_payment_data`, {file_id, payment_id}),
};
