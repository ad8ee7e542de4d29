import {identifiers} from './identifiers';

const keys = {
  _LOGIN_EMAIL_TEXT_INPUT: 0,
  _LOGIN_PASSWORD_TEXT_INPUT: 0,
  _FORM_LOGIN_BOTTON: 0,
  _ON_BOARDING_INVOICE_SKIP: 0,
  _LOGIN_BUTTON: 0,
  _SIGN_UP_BUTTON: 0,
  _ENV_DROP_DOWN: 0,
  _SETUP_GUIDE_BACK_BUTTON: 0,
  _LOGIN_BUTTON_GOOGLE: 0,
  _LOGIN_BUTTON_FACEBOOK: 0,
  _LOGIN_BUTTON_APPLE: 0,
  _SOCIAL_BUTTONS: 0,
  _2FA: {
    _CODE_SENT_TO_PHONE: 0,
    _CODE_INPUT0: 0,
    _CODE_INPUT1: 0,
    _CODE_INPUT2: 0,
    _CODE_INPUT3: 0,
    _CODE_INPUT4: 0,
    _CODE_INPUT5: 0,
    _RESEND_CODE_SMS: 0,
    _RESEND_CODE_CALL: 0,
    _LEARN_MORE: 0,
    _CONTINUE: 0,
  },
  _BACK: 0,
} as const;

const given = {
  _ON_BOARDING_INVOICE_SKIP: 'login.and.signup.onboarding.invoice.skip',
  _SIGN_UP_BUTTON: 'login.and.signup.signUp.button',
  _ENV_DROP_DOWN: 'login.and.signup.env.dropdown',
  _BACK: 'login.and.signup.back.button',
};

/** Not part of `TestIds.ts`, as the first screen of a visitor needs only these and would load all others with them. */
export const LOGIN_AND_SIGNUP = identifiers('login.and.signup', keys, given);
