/*
 * Tells the member why a login failed. `onFailure` looks up the problem's `type` in `dialogs`, and
 * the entry found there opens an alert or, for an expired password, the sheet for resetting it. A
 * type without an entry shows nothing, so a new kind of problem needs one here.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {showAlert} from '@/platform/dialogs';
import type {AlertButton} from '@/platform/dialogs/types';
import {goToQuillnest} from './goToQuillnest';
import {LoginNavigation} from './LoginNavigation';

const {LOGIN_SCREEN} = EVENT;

interface LoginProblem {
  type: string;
  /** The provider of a social login. */
  social?: string;
  email?: string;
  /** Set if the member has tried to log in too often. */
  message?: string;
}

const contactUs: AlertButton = {
  text: 'Contact Us',
  // Imported on tap, so the chat's code isn't loaded just to show an alert.
  onPress: () =>
    import('@/core/IntercomController').then(({IntercomController}) => IntercomController.instance.openIntercomChat()),
};
const ok: AlertButton = {text: 'OK'};

function showClientDialog() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'client login attempt', {});
  // The button names the website without its scheme. A path, if there is one, would stay.
  const domain = buildConfiguration.webAppUrl.replace(/^https?:\/\//, '');
  showAlert(
    'Only for businesses',
    '\nCurrently the mobile app is only for businesses that use Quillnest.\n' +
      'You can access your client account through our website.',
    [
      {text: `Go to ${domain}`, onPress: goToQuillnest},
      {text: 'Cancel', style: 'cancel'},
    ],
  );
}

function showPasswordExpired({email = ''}: LoginProblem) {
  // Each `undefined` makes `showResetPassword` use its default, here for the subtitle and the
  // button. `null` wouldn't do that.
  LoginNavigation.showResetPassword(
    email,
    'Your password has expired',
    undefined,
    undefined,
    "You'll find an email explaining how to reset your expired password.",
  );
}

const dialogs: Record<string, (problem: LoginProblem) => void> = {
  // A given `message` replaces the text about a wrong password, so a member who tried too often
  // isn't told to try again.
  [LOGIN_SCREEN._INVALID_CREDENTIALS]: ({message}) =>
    showAlert('Unable to login', `\n${message ?? 'Hmmm. Something is wrong with your password. Please try again.'}`, [
      contactUs,
      ok,
    ]),
  [LOGIN_SCREEN._SHOW_CLIENT_DIALOG_NATIVE]: showClientDialog,
  [LOGIN_SCREEN._USER_COMPANY_FETCH_ERROR]: () =>
    showAlert(
      'Login Failed',
      '\nHmmm. Your password is OK, however we failed to get your data from server. Please try again.',
      [contactUs, ok],
    ),
  [LOGIN_SCREEN._SOCIAL_LOGIN_ERROR]: ({social = ''}) =>
    showAlert('Login Failed', `Unable to login into your ${social} account`, [contactUs, ok]),
  [LOGIN_SCREEN._PASSWORD_EXPIRED_ERROR]: showPasswordExpired,
};

export const LoginErrorDialogs = {
  onFailure: (problem: LoginProblem) => dialogs[problem.type]?.(problem),
};
