import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {StatsigController} from '@/core/StatsigController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {buildConfiguration} from '@/platform/buildConfiguration';
import type {ContactDetails} from '@/stores/ClientWorkspaceStore';
import {rootStore} from '@/stores/rootStore';
import {ContactService} from './ContactService';

const requests = new LatestRequest();

const {getABTestResultValue, getFeatureGate} = StatsigController;
const showsClientView = (experiment: string) => getABTestResultValue(experiment, 'showClientView', false);

export const ClientWorkspaceController = {
  /** Whether a tap on a contact opens the client workspace, a screen with all their projects, instead of a sheet. */
  getIsClientWorkspaceEnabled: () =>
    showsClientView(buildConfiguration.clientViewExperiment) ||
    showsClientView('client_centric_members') ||
    getFeatureGate('client_centric_all_members'),

  getContactDetails: () => rootStore.clientWorkspaceStore.contactDetails,
  setContactDetails: (contact: ContactDetails) => rootStore.clientWorkspaceStore.setContactDetails(contact),
  getLatestContactId: () => rootStore.clientWorkspaceStore.contactDetails.id,

  /** If several contacts are requested, only the last one is stored, so a late response can't replace it. */
  async fetchData(contactId: string) {
    const store = rootStore.clientWorkspaceStore;
    const counts = requests.startLatest();
    try {
      const contact = toCamelCaseKeys<ContactDetails>(await ContactService.getContactInfo(contactId));
      if (counts()) {
        store.setContactDetails(contact);
        store.setIsError(false);
      }
      return contact;
    } catch (error) {
      Log.log('getContactInfo failed with error: ', error);
      if (counts()) store.setIsError(true);
      return null;
    }
  },
};
