import {makeAutoObservable} from 'mobx';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {reset} from './reset';

/** The forms that bring new leads, and the automations that can follow them. */
export class LeadFormsStore {
  leadFormsList: readonly RawRecord[] = [];
  automationsList: readonly RawRecord[] = [];
  isLoading = true;
  /** The form whose sheet or preview is open. */
  currentItem?: RawRecord = undefined;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setCurrentItem(form?: RawRecord) {
    this.currentItem = form;
  }

  setLeadForms(forms: readonly RawRecord[]) {
    this.leadFormsList = forms;
    this.currentItem = this.currentItem && forms.find(({_id}) => _id === this.currentItem?._id);
    this.isLoading = false;
  }

  setAutomations(automations: readonly RawRecord[]) {
    this.automationsList = automations;
  }

  dispose() {
    reset(this);
  }
}
