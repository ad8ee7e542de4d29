/** Facts about this build. Start-up sets them once; all other code only reads them. */
export const Globals = {
  SCRIPT_VERSION: 1,
  IS_SIMULATOR: false,
  IS_DEBUG: false,
  IS_PROD_ENV: true,
  FIREBASE_WEB_CLIENT_ID: '',
  API_URL: '',
  USER_AGENT: '',
};
