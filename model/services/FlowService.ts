/*
 * Sends the requests about flows: reading and changing them, their payments, templates, onboarding
 * and lead forms. The helpers for paths check each id with `pathSegment`, and the methods add the
 * action and put the arguments under the server's snake case names. Type arguments such as
 * `SmartField[]` only describe the expected answer; nothing here checks it. No state is kept
 * between calls.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import type {RawRecord} from '@/model/entities/base/RawRecord';

export type FlowRequest = {flowId: string; extended?: boolean; active?: boolean};
type Named = {id: string; title: string};
type Creation = {templateId?: string; workspaceId?: string; params?: object};
export type SmartField = {
  category: string;
  label: string;
  value: unknown;
  data_source_property: string;
  data_source_type: string;
};
type InvoiceItem = RawRecord & {type?: string};

/**
 * The limits for a search with a text and for the list shown without one.
 */
const MAX_ITEMS = {found: 50, recent: 105};

const flow = (id: string) => `flow/${pathSegment(id)}`;
/**
 * Payments are found below `flows`, while the flow itself is found below `flow`.
 */
const payment = (flowId: string, id: string) => `flows/${pathSegment(flowId)}/payments/${pathSegment(id)}`;
const form = (id: string) => `public/${pathSegment(id)}`;
const user = (id: string) => `users/${pathSegment(id)}/onboarding_sequence`;

/** Every method is async, so that it rejects instead of throwing if an id is invalid. */
export const FlowService = {
  getFlow: async ({flowId, extended, active}: FlowRequest) => api.get(`m/${flow(flowId)}`, {extended, active}),
  rename: async ({id, title}: Named) => api.put(flow(id), {title}),
  createTemplate: async ({id, title}: Named) => api.post('flow/', {flow_id: id, title}),
  delete: async ({id}: {id: string}) => api.delete(flow(id)),
  // An id that is missing or empty adds no key at all. The ids are spread after `params`, so they
  // win: with `workspace_id` "a" in `params` and `workspaceId` "b", the server gets "b".
  create: async ({templateId, workspaceId, params}: Creation) =>
    api.post<RawRecord & {_id: string}>('flow/instance', {
      ...params,
      ...(workspaceId && {workspace_id: workspaceId}),
      ...(templateId && {template_id: templateId}),
    }),
  // Callers pass the configuration in camel case, and its keys are converted before sending.
  updateFlowConfiguration: async ({flowId, configuration}: {flowId: string; configuration: object}) =>
    api.put(`${flow(flowId)}/configuration`, toSnakeCaseKeys<object>(configuration)),
  getSmartFields: async ({id}: {id: string}) => api.get<SmartField[]>(`${flow(id)}/contract_fields`),

  /** The path contains the id of the invoice, not of the payment. */
  getFlowPayment: async ({flowId, paymentInvoiceId}: {flowId: string; paymentInvoiceId: string}) =>
    api.get<RawRecord & {is_recurring_payment?: boolean; invoice: string}>(payment(flowId, paymentInvoiceId)),
  // The choice and the place it was made in travel together, so `source` is sent even when
  // `isInstant` is false.
  claimInstantDeposit: async (flowId: string, paymentId: string, isInstant: boolean, source: string) =>
    api.put(`${payment(flowId, paymentId)}/instant_payout`, {
      use_instant_payout: isInstant,
      use_instant_payout_set_source: source,
    }),
  // Both flags are sent as false unless the caller sets them.
  getSentInvoices: async ({flowId, past = false, future = false}: {flowId: string; past?: boolean; future?: boolean}) =>
    api.get<RawRecord[]>(`${flow(flowId)}/recurring_payments`, {past, future}),

  getReusableSmartFileTemplates: async ({filters, pageNumber}: {filters: string[]; pageNumber: number}) =>
    api.get<RawRecord[]>('flows/template/most_ranked', {filters, page_number: pageNumber}, true),
  // An empty `search_term` raises the limit: "logo" asks for up to 50 items, an empty text for up
  // to 105.
  getRecentlyUsedInvoiceServiceItems: async (search_term: string, userId: string) =>
    api.get<{results?: InvoiceItem[]; templates?: InvoiceItem[]}>(`search/${pathSegment(userId)}/items`, {
      search_term,
      limit: search_term ? MAX_ITEMS.found : MAX_ITEMS.recent,
    }),

  // A service without a price is sent with null, which differs from a price of 0.
  updateFlowOnboardingTemplate: async (
    userId: string,
    flow_template_id: string,
    selected_services: {name: string; price: number | null}[],
  ) => api.put(`${user(userId)}/update_onboarding_flow`, {flow_template_id, selected_services}),
  // The import takes a filter instead of an id, so a single template is sent as a list of one.
  downloadTemplateFlowFromGallery: async (templateId: string) =>
    api.put('templates_repository_record/import', {filters: {id: [templateId]}}),
  /** The server applies the colors of the company's brand to the template. */
  downloadTemplateFlowFromGalleryAndApplyDesign: async (userId: string, templateId: string) =>
    api.put<RawRecord & {_id: string}>(`${user(userId)}/import_onboarding_flow_template`, {
      filters: {id: [templateId]},
    }),

  /** `key` is the name of the campaign. */
  createProjectAndSmartFile: async (key: string) =>
    api.post<RawRecord>(`lifecycle_marketing_link/${pathSegment(`trialer_${key}`)}`),

  /** Lead forms are smart files that anyone can open. */
  activateLeadForm: async (formId: string) => api.post(`${form(formId)}/activate`),
  // Uses the same id as `flow(formId)` below, but under `public`, where forms are switched on and
  // off.
  deactivateLeadForm: async (formId: string) => api.post(`${form(formId)}/deactivate`),
  // Writes to the same path as `updateFlowConfiguration`. The keys are already in snake case, so
  // they need no conversion.
  setAutomationOnLeadForm: async (formId: string, workflowId: string, isActivated: boolean) =>
    api.put(`${flow(formId)}/configuration`, {
      public_flow_workflow_id: workflowId,
      is_workflow_activated: isActivated,
    }),
};

/**
 * The body is an empty object, as the path alone says what to do.
 */
export const removeFlowScheduledSendService = async (flowId: string) =>
  api.put(`${flow(flowId)}/remove_schedule_send`, {});
