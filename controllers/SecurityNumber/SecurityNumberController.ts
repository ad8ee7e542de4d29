import {EVENT} from '@/constants/AppConstants/EVENT';
import {LoginSource} from '@/constants/LoginSource';
import {LogoutController} from '@/controllers/App/LogoutController';
import {isAddSecurityNumberSession} from '@/controllers/Login/isAddSecurityNumberSession';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {TwoFactorService} from '@/controllers/TwoFactor/TwoFactorService';
import {AppEventBus} from '@/core/AppEventBus';
import {LocalConfigController} from '@/core/LocalConfigController';
import {Log} from '@/core/Log';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import {rootStore} from '@/stores/rootStore';
import {SecurityNumberScreens} from './SecurityNumberScreens';
import {saveSecurityNumber} from './saveSecurityNumber';

const MS_A_LOGIN_COUNTS = 4 * 60_000;

/** The request's field for the code when the number is saved. It depends on how the code was sent. */
const TWO_FACTOR_AUTH_CODE_PARAM = {EMAIL: 'email_code', SMS: 'sms_code'} as const;

const connectedId = () => UserController.getConnectedUserID() ?? '';

async function orShowError(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (error) {
    Log.log('The security phone number cannot be changed now', error);
    showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
  }
}

const untilOpened = skipWhileRunning();

/** Until the screen is open, more taps are ignored, because each would send another code. */
async function sendAndAsk(key: string, send: () => Promise<boolean>, componentId?: string) {
  let sending = Promise.resolve(true);
  await untilOpened(() =>
    orShowError(async () => {
      SecurityNumberController.setSecurityPhoneNumberCodeKey(key);
      sending = send();
      await SecurityNumberScreens.openCodeVerificationScreen(componentId);
    }),
  );
  if (!(await sending)) notices.error('We couldn’t send the code. Please request a new one.');
}

/** Adds or changes the phone number to which the server sends security codes. */
export const SecurityNumberController = {
  TWO_FACTOR_AUTH_CODE_PARAM,
  isAddSecurityNumberSession,

  /** Without a new login, somebody else could add a number on an unlocked phone. */
  isNeededLogin() {
    const lastLogin = UserController.getConnectedUserEnt()?.lastLoginTime;
    return !!lastLogin && Date.now() - new Date(lastLogin).getTime() > MS_A_LOGIN_COUNTS;
  },

  /** Marks the next login as one for adding a security number. The member stays logged in. */
  async handleLogout() {
    await AppEventBus.asyncEmit(EVENT.LOGIN._LOGOUT);
    LogoutController.setLoginSessionSource(LoginSource._ADD_SECURITY_NUMBER);
  },

  handleLogin: () =>
    orShowError(async () => {
      await SecurityNumberController.handleLogout();
      try {
        const email = LocalConfigController.getDefaultEmail(await UserController.getUserEmail());
        await wait(500);
        await LoginNavigation.onLoginClicked({email});
      } catch (error) {
        LogoutController.setLoginSessionSource(LoginSource._DEFAULT);
        throw error;
      }
    }),

  /** Resolves with false if the code couldn't be sent. The member can request another one on the next screen. */
  sendVerificationCode: (type: 'sms' | 'call') =>
    tryAndLog('The code was not sent', () => TwoFactorService.send2faVerificationCode(connectedId(), type)),
  sendVerificationCodeEmail: () =>
    tryAndLog('The code was not sent', () => TwoFactorService.sendEmail2faVerificationCode(connectedId())),

  setSecurityPhoneNumberCodeKey: (key: string) => rootStore.userStore.setSecurityPhoneNumberCodeKey(key),

  continueToEmailCodeVerification: (componentId?: string) =>
    sendAndAsk(TWO_FACTOR_AUTH_CODE_PARAM.EMAIL, SecurityNumberController.sendVerificationCodeEmail, componentId),

  editSecurityPhoneNumber: () =>
    sendAndAsk(TWO_FACTOR_AUTH_CODE_PARAM.SMS, () => SecurityNumberController.sendVerificationCode('sms')),

  onUpdateSecurityNumber: saveSecurityNumber,
};
