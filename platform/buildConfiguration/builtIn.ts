import {settings} from '../settings';
import type {BuildConfiguration} from './types';

/** The built-in values: one server for everything, and what was set before the start laid over them. */
export function configurationFor(serverUrl: string, isDebug: boolean): BuildConfiguration {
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
    imageHostUrl: serverUrl,
    imageCloudName: 'quillnest',
    schedulerDomain: serverUrl.replace(/^https?:\/\//, ''),
    unitCardThemeUrl: '',

    webSiteUrl: serverUrl,
    helpCentreUrl: 'https://help.quillnest.example',
    assetStorageUrl: serverUrl,
    appStoreId: '0000000000',

    qaServerUrl: serverUrl,
    stagingDomain: 'staging.quillnest.example',
    officeServerUrl: 'http://localhost:3000',
    developerEmail: '',

    webClientId: '',
    statsigAPIKey: '',
    appsflyerConfig: '',
    dataDogConfig: '{"active": true}',
  };
  return {...builtIn, ...settings};
}
