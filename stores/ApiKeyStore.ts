import {makeAutoObservable} from 'mobx';
import {Colors} from '@/constants/Colors';
import type {Kept} from './persistence';

const defaults = {
  APPSFLYER_API_KEY: '',
  CLOUDINARY_CLOUD_NAME: '',
  CLOUDINARY_UPLOAD_PRESET: '',
  FORTER_API_KEY: '',
  GOOGLE_PLACES_API_KEY: '',
  MIXPANEL_API_KEY: '',
  TEST_FAIRY_TOKEN: '',
  RECAPTCHA_KEY: '',
  SEGMENT_IO_WRITE_KEY: '',
  RATE_APP_1ST_TRIGGER_INTERVAL: 60,
  RATE_APP_2ND_TRIGGER_INTERVAL: 90,
  RATE_APP_3RD_TRIGGER_INTERVAL: 120,
  RATE_APP_ON: true,
  QN_LOGO_SUFFIX: '',
  QN_LOGO_COLOR: Colors.BLACK._TWO as string,
  SHOW_PRIORITY_LEADS_TOGGLE: false,
  REFERRALS_ON: true,
  REFERRALS_TRIGGER_INTERVAL: 60,
  DAYS_TO_DISPLAY_SETUP_GUIDE: 30,
};

export type ApiKeys = typeof defaults;

/** The server sends them, and they stay on the device after a logout. */
export class ApiKeyStore {
  static readonly belongsToDevice = true;
  static readonly kept: Kept<ApiKeyStore> = ['_keys', '_isSet'];

  /** Defaults aren't saved, so that a new default also reaches members who already have the app. */
  _keys: Partial<ApiKeys> = {};
  _isSet = false;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  get apiKeys(): ApiKeys {
    return {...defaults, ...this._keys};
  }

  get isSet() {
    return this._isSet;
  }

  setApiKeys(keys: Partial<ApiKeys>) {
    this._keys = {...this._keys, ...keys};
    this._isSet = true;
  }
}
