import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowService} from '@/model/services/FlowService';
import type {LeadForm} from '@/stores/LeadFormsStore';
import {rootStore} from '@/stores/rootStore';

const reload = () => tryAndLog('Reloading the lead forms', CompanyController.fetchLeadForms);

/** After a lost response: loads the forms again to find out whether the server has made the change. */
async function hasHappened(id: string, changes: Partial<LeadForm>) {
  if (!(await reload())) return false;
  const form = rootStore.leadForms.leadFormsList.find(({_id}) => _id === id);
  return !!form && Object.entries(changes).every(([name, value]) => (form[name] ?? null) === value);
}

/** Rejects only if the server hasn't made the change. If just the reload afterwards fails, the change stays visible. */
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

/** After this, the form's public link opens a page that says that the form is closed. */
export const turnOffLeadForm = (form: LeadForm) =>
  change(form, FlowService.deactivateLeadForm(form._id), {public_flow_status: 'inactive'});

/** Starts the automation for everyone who submits this lead form from now on. */
export const connectAutomation = (form: LeadForm, automationId: string) =>
  change(form, FlowService.setAutomationOnLeadForm(form._id, automationId, true), {
    public_flow_workflow_id: automationId,
  });

export const removeAutomation = (form: LeadForm) =>
  change(form, FlowService.setAutomationOnLeadForm(form._id, form.public_flow_workflow_id ?? '', false), {
    public_flow_workflow_id: null,
  });
