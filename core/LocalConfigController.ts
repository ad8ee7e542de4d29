/*
 * Decides which servers the app talks to and which aids for developers are on. `getApiAddress`
 * first tries the address given in `Globals`, then the environment with the requested or default
 * id, and finally a local server. The globals are read when a method is called, not when the
 * module loads, so a change to them takes effect at once. `localHost` and `hasComparedBranches`
 * are shared by all callers for as long as the app runs.
 */
import {QN_DOMAIN} from '@/constants/AppConstants/QN_DOMAIN';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {IS_ANDROID} from '@/platform/device';
import {disableLogBox} from '@/platform/logBox';
import {BuildFlags} from './BuildFlags';
import {DevLocalConfig} from './DevLocalConfig';
import {Environments} from './Environments';
import {Globals} from './Globals';
import {StoreAccess} from './StoreAccess';
import {withInstance} from './withInstance';

const LOCALHOST = 'http://localhost:3000';
const EMULATORS_HOST = 'http://10.0.2.2:3000';

const environmentWithId = (id: number) => Object.values(Environments).find(environment => environment.id === id);

/** Members' passwords must never be sent to a test server, whatever other settings are missing. */
const defaultId = () => (Globals.IS_PROD_ENV ? QN_DOMAIN._PRODUCTION_SERVER : DevLocalConfig.QN_ACTIVE_DOMAIN_CONFIG);

let localHost: string | undefined;
let hasComparedBranches = false;

/**
 * In production a given address can't be ignored. Elsewhere a developer's setting can do that; as
 * long as there is no store, the address counts.
 */
const isApiUrlGiven = () =>
  !!Globals.API_URL && (Globals.IS_PROD_ENV || !StoreAccess.get()?.devSettingsStore.ignoreApiUrl());

const getStagingDomain = (envName?: string) => envName && `https://${envName}.${buildConfiguration.stagingDomain}`;

/**
 * The caller passes `productionAddress` because the API and the web app differ only in that case.
 * A missing `envId` means the default environment.
 */
function getAddressById(envId: number | undefined, productionAddress: string) {
  switch (envId ?? defaultId()) {
    case QN_DOMAIN._LOCALHOST_SIMULATOR:
      return localHost ?? (IS_ANDROID ? EMULATORS_HOST : LOCALHOST);
    case QN_DOMAIN._LOCALHOST_DEVICE:
      return localHost ?? LOCALHOST;
    case QN_DOMAIN._LOCALHOST_FOR_REAL_DEVICE_OFFICE:
      return DevLocalConfig.BASE_URL_OFFICE;
    case QN_DOMAIN._QA_STAGING_SERVER:
      return buildConfiguration.qaServerUrl;
    case QN_DOMAIN._PRODUCTION_SERVER:
      return productionAddress;
    default:
      return getStagingDomain(environmentWithId(envId ?? defaultId())?.envName);
  }
}

export const LocalConfigController = withInstance({
  getApiAddress(envId?: number) {
    if (isApiUrlGiven()) return Globals.API_URL;
    // An id without an address falls back to a local server, so there is always a result. An
    // Android emulator needs its own host, because `localhost` is the emulator itself.
    return (
      getAddressById(envId, buildConfiguration.productionApiUrl) ||
      (IS_ANDROID && Globals.IS_SIMULATOR ? EMULATORS_HOST : LOCALHOST)
    );
  },

  // In production the web app's address wins even over a given API address. Unlike
  // `getApiAddress`, this has no local fallback, so an unknown id gives undefined.
  getQNUrl(envId?: number) {
    if (Globals.IS_PROD_ENV) return buildConfiguration.webAppUrl;
    return isApiUrlGiven() ? Globals.API_URL : getAddressById(envId, buildConfiguration.webAppUrl);
  },

  getFinanceApiAddress(envId?: number) {
    const environment = Globals.IS_PROD_ENV ? undefined : environmentWithId(envId ?? defaultId());
    return environment
      ? `https://finance.${environment.envName}.${buildConfiguration.stagingDomain}`
      : buildConfiguration.financeApiUrl;
  },

  getAddressById,
  getStagingDomain,

  // Replaces the address of the simulator and device ids, but not that of the office. Call it
  // without an address to return to the defaults.
  updateLocalHostAddress(address?: string) {
    localHost = address;
  },

  /** Shows a developer a warning, only once, if the server runs another branch than the app. */
  checkStagingBranch(headers: Headers) {
    const {CURRENT_STAGING_BRANCH} = DevLocalConfig;
    if (Globals.IS_PROD_ENV || !Globals.IS_DEBUG || !CURRENT_STAGING_BRANCH || hasComparedBranches) return;
    const branch = headers.get('CURRENT_BRANCH');
    if (!branch || branch === CURRENT_STAGING_BRANCH) return;

    // Set before the dialog's module has loaded, or else responses that arrive meanwhile would
    // show the warning again.
    hasComparedBranches = true;
    void import('@/platform/dialogs').then(({showAlert}) =>
      showAlert(
        "You're app is not synced with staging",
        `\nYour Branch: ${CURRENT_STAGING_BRANCH}\nStaging Branch: ${branch}`,
        [{text: 'OK'}],
      ),
    );
  },

  getDefaultEmail(email: string, withTimestamp = false) {
    const {USER_EMAIL} = DevLocalConfig;
    // From two characters on, the typed email is kept: `ab` stays, while `a` is replaced, provided
    // that the configured email has at least five characters.
    if (!Globals.IS_DEBUG || email.length >= 2 || USER_EMAIL.length <= 4) return email;
    return withTimestamp ? `${Date.now()}${USER_EMAIL}` : USER_EMAIL;
  },

  getOppPageSize: (size: number) => (!Globals.IS_PROD_ENV && Globals.IS_DEBUG && DevLocalConfig.OPP_PAGE_SIZE) || size,

  // The names listed here win over the descriptions in `Environments`. An id that has neither
  // gives undefined.
  getCurrEnvDescription(envId = defaultId()) {
    if (Globals.IS_PROD_ENV) return 'Production';
    const fixed: Record<number, string> = {
      [QN_DOMAIN._LOCALHOST_FOR_REAL_DEVICE_OFFICE]: 'Localhost(Device)',
      [QN_DOMAIN._DEV_SERVER]: 'qn-payments-dev',
      [QN_DOMAIN._QA_STAGING_SERVER]: 'QA',
      [QN_DOMAIN._PRODUCTION_SERVER]: 'Production',
    };
    return fixed[envId] ?? environmentWithId(envId)?.description;
  },

  appStarted: (callback: () => void) => callback(),

  startApp(appController: {startApp(): unknown}) {
    appController.startApp();
  },

  /** Calls `build` if this build shows the tab, and returns whether it does. */
  async isShowTab(name: string, build: () => unknown) {
    const isShown = Globals.IS_PROD_ENV || !!DevLocalConfig.TABS_TO_SHOW[name];
    if (isShown) await build();
    return isShown;
  },

  isShowSetupGuide: (isShown: boolean) =>
    isShown || (!Globals.IS_PROD_ENV && Globals.IS_DEBUG && DevLocalConfig.SHOW_SETUP_GUIDE_BUTTONS),

  canShowReporterElement: () => (Globals.IS_PROD_ENV ? BuildFlags.isTestFlight : !Globals.IS_DEBUG),

  yellowBoxSetting() {
    if (!Globals.IS_DEBUG || DevLocalConfig.IS_HIDE_YELLOW_BOX) disableLogBox();
  },

  logNetworkController(trace: () => void) {
    if (!Globals.IS_PROD_ENV && DevLocalConfig.IS_LOG_NETWORK_CONTROLLER) trace();
  },

  getSchedulerDomain: () => buildConfiguration.schedulerDomain,
  // Without an id the result is `sandbox` outside production, even if the default environment is
  // the production server.
  getUnitSdkEnvironment: (envId?: number) =>
    Globals.IS_PROD_ENV || envId === QN_DOMAIN._PRODUCTION_SERVER ? 'production' : 'sandbox',
});
