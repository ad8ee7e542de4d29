/*
 * Gives the settings screens one object through which they read and change `settingsStore`, the
 * feature flags and the opt-ins. The getters are functions, so they read the current value at each
 * call. The two opt-ins leave the order of requests and the undoing of a refused change to
 * `optIn`, and only say how to ask, send and keep.
 */
import {runInAction} from 'mobx';
import {URLS} from '@/constants/AppConstants/URLS';
import type {MobileNotification} from '@/constants/MobileNotification';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {openExternalUrl} from '@/core/openExternalUrl';
import {InquiryService} from '@/model/services/InquiryService';
import {rootStore} from '@/stores/rootStore';
import {optIn} from './optIn';
import {tryLogout} from './tryLogout';

/**
 * Taken once, when the module loads, so `rootStore.settingsStore` must exist by then and must not
 * be replaced later.
 */
const store = rootStore.settingsStore;

/**
 * `ask` and `send` are passed without their object, so these service functions can't rely on
 * `this`.
 */
const aiComposer = optIn({
  name: 'AIComposerData',
  ask: InquiryService.getAIComposerEnabled,
  send: InquiryService.updateAIComposerData,
  // Called with the server's response and also with a bare `{opt_in}` right after the member's
  // choice.
  keep: response => store.setAIComposerData(response),
});

const priorityLeads = optIn({
  name: 'PriorityLeadsData',
  ask: InquiryService.getPriorityLeadsEnabled,
  send: InquiryService.updatePriorityLeadsData,
  keep: response => store.setPriorityLeadsData(response),
});

export const SettingsViewActions = {
  getIsPushEnabled: () => store.isPushEnabled,
  setPushEnabled: (value: boolean) => store.setPushEnabled(value),
  getIsCalendarEnabled: () => store.isCalendarEnabled,
  setCalendarEnabled: (value: boolean) => store.setCalendarEnabled(value),
  getIsRefreshing: () => store.isRefreshing,
  setRefreshing: (value: boolean) => store.setRefreshing(value),
  getIsAddBankDetailsSession: () => store.isAddBankDetailsSession,
  setIsAddBankDetailsSession: (value: boolean) => store.setIsAddBankDetailsSession(value),

  // This value lives in the feature flags and not in the settings store.
  getIsLegacyFileBuilderVisible: () => FeatureFlagController.instance.legacyFilesEnabled,
  setLegacyFileBuilderVisible: (value: boolean) => FeatureFlagController.instance.setLegacyFilesEnabled(value),
  shouldShowLegacyFileToggle: () => FeatureFlagController.instance.userFlowsCohort === UserFlowsCohorts._BETA,

  showFAQ: () => void openExternalUrl(URLS._FAQ),
  showTermsOfService: () => void openExternalUrl(URLS._TOS),
  onTryLogout: tryLogout,

  isAIComposerEnabled: () => store.aiComposerEnabled,
  isAIComposerOptIn: () => store.aiComposerState,
  checkAIComposerData: aiComposer.check,
  updateAIComposerData: aiComposer.update,

  isPriorityLeadsEnabled: () => store.priorityLeadsEnabled,
  isPriorityLeadsOptIn: () => store.priorityLeadsState,
  checkPriorityLeadsData: priorityLeads.check,
  updatePriorityLeadsData: priorityLeads.update,

  // The set holds the groups that are switched off, so a group that isn't in it counts as active.
  getIsMobileNotificationDisabled: (group: MobileNotification) => store.disabledMobileNotifications.has(group),
  setMobileNotificationDisabledSet: (disabled: Set<string>) => store.setMobileNotificationSet(disabled),
  // The flag is the reverse of membership: `isActive` true deletes the group and false adds it.
  // Repeating a call changes nothing. The set is changed directly here, so MobX needs the action
  // around it.
  setSingleMobileNotification: (group: MobileNotification, isActive: boolean) =>
    runInAction(() => {
      if (isActive) store.disabledMobileNotifications.delete(group);
      else store.disabledMobileNotifications.add(group);
    }),
};
