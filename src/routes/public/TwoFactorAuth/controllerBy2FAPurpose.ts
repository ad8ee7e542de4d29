import {LoginController} from '@/controllers/Login/LoginController';
import type {TwoFactorPurpose} from '@/controllers/TwoFactor/TwoFactorPurpose';

interface CodeController {
  isLoginInProgress(): boolean;
  /** Sends the first code. Not needed for a login, which has already sent it. */
  begin2FA?(componentId: string): Promise<unknown>;
  sendCode(method: 'sms' | 'call'): Promise<unknown>;
  /** If the member can try another code, rejects with `{error, is2FAError: true}`. */
  onSubmitCode(componentId: string, code: string): Promise<unknown>;
}

const loadBanking = async () => (await import('@/controllers/Finance/FinanceController')).FinanceController;

/** The code for banking is only loaded when it's needed, so that a login doesn't wait for it. */
export const controllerBy2FAPurpose: Record<TwoFactorPurpose, CodeController> = {
  login: LoginController,
  finance: {
    isLoginInProgress: LoginController.isLoginInProgress,
    begin2FA: async componentId => (await loadBanking()).begin2FA(componentId),
    sendCode: async method => (await loadBanking()).sendCode(method),
    onSubmitCode: async (componentId, code) => (await loadBanking()).onSubmitCode(componentId, code),
  },
};
