import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

export interface ContactProject {
  workspaceId: string;
  event?: {eventName?: string; eventImage?: {url?: string | null} | null};
  isArchived: boolean;
  archivedReason?: string | null;
  isBooked: boolean;
  /** "vendor" if the contact works on the project together with the business. */
  userType?: string;
  pipelineStage?: string;
}

export interface ContactDetails {
  /** The id of the contact. `clientId` is the id of the person. */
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
  systemUserType?: string;
  workspaces?: ContactProject[];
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
