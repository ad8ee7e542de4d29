import {LoginController} from '@/controllers/Login/LoginController';
import type {TwoFactorPurpose} from '@/controllers/TwoFactor/TwoFactorPurpose';

/** What the code screen asks of the one whom it serves. */
interface CodeController {
  isLoginInProgress(): boolean;
  /** Sends the first code, where the login has not done so. */
  begin2FA?(componentId: string): Promise<unknown>;
  sendCode(method: 'sms' | 'call'): Promise<unknown>;
  /** Rejects with {error, is2FAError: true} when the member may try another code. */
  onSubmitCode(componentId: string, code: string): Promise<unknown>;
}

const loadBanking = async () => (await import('@/controllers/Finance/FinanceController')).FinanceController;

/** Banking loads when it is asked: a login does without it. */
export const controllerBy2FAPurpose: Record<TwoFactorPurpose, CodeController> = {
  login: LoginController,
  finance: {
    isLoginInProgress: LoginController.isLoginInProgress,
    begin2FA: async componentId => (await loadBanking()).begin2FA(componentId),
    sendCode: async method => (await loadBanking()).sendCode(method),
    onSubmitCode: async (componentId, code) => (await loadBanking()).onSubmitCode(componentId, code),
  },
};
