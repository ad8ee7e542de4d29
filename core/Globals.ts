/** Facts about this build. Start-up writes them once, everybody else reads. */
export const Globals = {
  SCRIPT_VERSION: 1,
  IS_SIMULATOR: false,
  IS_DEBUG: false,
  IS_PROD_ENV: true,
  FIREBASE_WEB_CLIENT_ID: '',
  API_URL: '',
  USER_AGENT: '',
};
