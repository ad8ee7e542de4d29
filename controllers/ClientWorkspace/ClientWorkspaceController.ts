import {StatsigController} from '@/core/StatsigController';

export const ClientWorkspaceController = {
  /** Whether a contact opens the page of all that concerns them, or the short sheet. */
  getIsClientWorkspaceEnabled: () =>
    StatsigController.getABTestResultValue('client_centric_members', 'showClientView', false) ||
    StatsigController.getFeatureGate('client_centric_all_members'),
};
