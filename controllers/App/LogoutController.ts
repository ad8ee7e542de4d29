import {LOG_OUT_ROOT} from '@/constants/AppConstants/LOG_OUT_ROOT';
import type {LoginSource} from '@/constants/LoginSource';
import {AppEventBus} from '@/core/AppEventBus';
import {AuthController} from '@/core/AuthController';
import {AuthService} from '@/core/AuthService';
import {attempt} from '@/core/attempt';
import {wait} from '@/core/wait';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {IS_ANDROID} from '@/platform/device';
import {rootStore} from '@/stores/rootStore';

const MOST_MS_FOR_THE_SERVER = 3000;

/** What a session leaves behind reaches into the whole model, which the walkthrough does without. */
const loadTraces = () => import('./sessionTraces');

let isPushTokenRemoved = false;

/** Ends a member's session: first the walkthrough shows, then every trace is cleared. */
export const LogoutController = {
  async handleLogout({isSessionError = false, isForced = false} = {}) {
    const {removePushToken, destroyWebView, resetBadge} = await loadTraces();
    // Both calls are signed, so the push token has to go before the session does.
    isPushTokenRemoved = await attempt('Removing the push token', removePushToken, MOST_MS_FOR_THE_SERVER);
    await attempt('Delete token', deleteToken, MOST_MS_FOR_THE_SERVER);

    if (rootStore.sessionStore.isLogoutBlocked && !isForced) return;
    LogoutController.blockLogout(true);
    AppEventBus.syncEmit(LOG_OUT_ROOT, isSessionError);
    await attempt('Closing the web view', destroyWebView);
    if (IS_ANDROID) {
      void wait(500).then(() => NavigationAdapter.dismissAllModals(`loginController${Date.now()}`, 'loginController'));
    }
    await attempt('Resetting the badge', resetBadge);
  },

  /** The walkthrough calls it once it shows. */
  onLogoutFinished: () =>
    beforeTheNextLogin(async () => {
      const {removePushToken, clearTraces} = await loadTraces();
      if (!isPushTokenRemoved) await attempt('Device token delete', removePushToken, MOST_MS_FOR_THE_SERVER);
      isPushTokenRemoved = false;
      await clearTraces();
    }),
};
