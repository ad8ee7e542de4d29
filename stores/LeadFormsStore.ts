import {makeAutoObservable} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {reset} from './reset';

/** A public smart file, as the server sends it. */
export interface LeadForm extends RawRecord {
  _id: string;
  title: string;
  public_flow_status: 'live' | 'draft' | 'inactive' | (string & {});
  has_pending_changes?: boolean;
  action_block_types?: readonly string[] | null;
  thumbnail_image?: object | null;
  flow_url?: string | null;
  public_flow_workflow_id?: string | null;
}

export class LeadFormsStore {
  leadFormsList: readonly LeadForm[] = [];
  automationsList: readonly RawRecord[] = [];
  isLoading = true;
  /** The form whose sheet or preview is open. */
  currentItem?: LeadForm = undefined;

  /** Tells which responses are outdated because they belong to the previous company. */
  readonly requests = new LatestRequest();

  constructor() {
    makeAutoObservable(this, {requests: false}, {deep: false});
  }

  setCurrentItem(form?: LeadForm) {
    this.currentItem = form;
  }

  setLeadForms(forms: readonly LeadForm[]) {
    this.leadFormsList = forms;
    this.currentItem = this.currentItem && forms.find(({_id}) => _id === this.currentItem?._id);
    this.isLoading = false;
  }

  /** Shows changes that the server has saved, until the list loads again. */
  changeForm(id: string, changes: Partial<LeadForm>) {
    this.setLeadForms(this.leadFormsList.map(form => (form._id === id ? {...form, ...changes} : form)));
  }

  setAutomations(automations: readonly RawRecord[]) {
    this.automationsList = automations;
  }

  dispose() {
    reset(this);
  }
}
