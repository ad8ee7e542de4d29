import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

export interface ContactDetails {
  /** Of the contact; `clientId` is the person's. */
  id?: string;
  initials?: string;
  clientId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneNumber?: string;
  address?: string;
  companyName?: string;
  companyType?: string;
  websiteUrl?: string;
  notes?: string;
}

/** The client whose page is open. */
export class ClientWorkspaceStore {
  contactDetails: ContactDetails = {};
  isError = false;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setContactDetails(contact: ContactDetails) {
    this.contactDetails = contact;
  }

  setIsError(value: boolean) {
    this.isError = value;
  }

  dispose() {
    reset(this);
  }
}
