/*
 * Switches the login's progress state on and off. The end also emits the event that dismisses the
 * loading state, without waiting for its listeners.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {rootStore} from '@/stores/rootStore';

export const startLoginProgress = () => rootStore.loginStore.setIsLoginInProgress(true);

export function endLoginProgress() {
  rootStore.loginStore.setIsLoginInProgress(false);
  void AppEventBus.asyncEmit(EVENT.LOADING._DISMISS);
}
