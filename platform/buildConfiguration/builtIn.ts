/*
 * Assembles the configuration from a default server address, a debug flag and the local settings.
 * The server address is settled first, because fields such as `apiUrl` and `schedulerDomain` are
 * derived from it. The settings are then laid over the result, so they win over built-in values.
 */
import {settings} from '../settings';
import type {BuildConfiguration} from './types';

export function configurationFor(usualServer: string, isDebug: boolean): BuildConfiguration {
  const serverUrl = typeof settings.serverUrl === 'string' ? settings.serverUrl : usualServer;
  const builtIn: BuildConfiguration = {
    isProdEnv: !isDebug,
    isDebug,
    isSimulator: false,

    apiUrl: serverUrl,
    productionApiUrl: serverUrl,
    webAppUrl: serverUrl,
    financeApiUrl: serverUrl,
    attentionUrl: serverUrl,
    outsideUrl: serverUrl,
    serviceUrls: {},
    signInPages: {},
    outsidePauseInMs: 5000,
    imageHostUrl: serverUrl,
    imageCloudName: 'quillnest',
    placesCredit: '',
    schedulerDomain: serverUrl.split('://').at(-1) ?? '',
    unitCardThemeUrl: '',

    attributionLinkHost: 'go.quillnest.example',
    countingLinkHosts: [
      'news.quillnest.example',
      'short.quillnest.example',
      'link.quillnest.example',
      'news.verdelle.example',
    ],

    webSiteUrl: serverUrl,
    helpCentreUrl: 'https://help.quillnest.example',
    assetStorageUrl: serverUrl,
    appStoreId: '0000000000',

    qaServerUrl: serverUrl,
    stagingDomain: 'staging.quillnest.example',
    officeServerUrl: 'http://localhost:3000',
    developerEmail: '',
    conciergeEmail: 'concierge@quillnest.example',

    clientViewExperiment: 'client_centric_accounts',

    basicTemplateId: '6396060c49d9ab002fe2c877',

    webClientId: '',
    statsigAPIKey: '',
    appsflyerConfig: '',
    dataDogConfig: '{"active": true}',
  };
  // The merge is shallow: a `serviceUrls` setting replaces the whole object. Overriding `apiUrl`
  // here leaves the other addresses unchanged.
  return {...builtIn, ...settings};
}
