import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowService} from '@/model/services/FlowService';
import type {LeadForm} from '@/stores/LeadFormsStore';
import {rootStore} from '@/stores/rootStore';

const reload = () => tryAndLog('Reloading the lead forms', CompanyController.fetchLeadForms);

/** When only the answer got lost, the list tells. */
async function hasHappened(id: string, changes: Partial<LeadForm>) {
  if (!(await reload())) return false;
  const form = rootStore.leadForms.leadFormsList.find(({_id}) => _id === id);
  return !!form && Object.entries(changes).every(([name, value]) => (form[name] ?? null) === value);
}

/** Rejects only when the server has not taken the change over; a reload that fails takes nothing back. */
async function change({_id}: LeadForm, request: Promise<unknown>, changes: Partial<LeadForm>) {
  try {
    await request;
  } catch (failure) {
    if (mayHaveSucceeded(failure) && (await hasHappened(_id, changes))) return;
    throw failure;
  }
  rootStore.leadForms.changeForm(_id, changes);
  await reload();
}

export const turnOnLeadForm = (form: LeadForm) =>
  change(form, FlowService.activateLeadForm(form._id), {public_flow_status: 'live'});

/** From now on its link opens a page that says so. */
export const turnOffLeadForm = (form: LeadForm) =>
  change(form, FlowService.deactivateLeadForm(form._id), {public_flow_status: 'inactive'});

/** Lets an automation follow a lead form. */
export const connectAutomation = (form: LeadForm, automationId: string) =>
  change(form, FlowService.setAutomationOnLeadForm(form._id, automationId, true), {
    public_flow_workflow_id: automationId,
  });

export const removeAutomation = (form: LeadForm) =>
  change(form, FlowService.setAutomationOnLeadForm(form._id, form.public_flow_workflow_id ?? '', false), {
    public_flow_workflow_id: null,
  });
