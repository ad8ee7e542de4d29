import type {ServiceName} from '../integrations/serviceUrl';
import type {ProviderAddresses, SocialProvider} from '../integrations/socialSignIn';

/** All URLs are origins without a slash at the end. */
export interface BuildConfiguration {
  isProdEnv: boolean;
  isDebug: boolean;
  isSimulator: boolean;

  apiUrl: string;
  productionApiUrl: string;
  webAppUrl: string;
  financeApiUrl: string;
  attentionUrl: string;
  /** Base URL of the outside services that have no URL in `serviceUrls`. */
  outsideUrl: string;
  serviceUrls: Partial<Record<ServiceName, string>>;
  /** The app is an OAuth client without a client secret. */
  signInPages: Partial<Record<SocialProvider, ProviderAddresses>>;
  /** How long entries for outside services are collected before they are sent in one request. */
  outsidePauseInMs: number;
  imageHostUrl: string;
  imageCloudName: string;
  /** The source that the places service wants to be named below its suggestions. */
  placesCredit: string;
  schedulerDomain: string;
  unitCardThemeUrl: string;

  attributionLinkHost: string;
  /** Host names of newsletter links that only count the tap and redirect. */
  countingLinkHosts: string[];

  webSiteUrl: string;
  helpCentreUrl: string;
  assetStorageUrl: string;
  appStoreId: string;

  qaServerUrl: string;
  stagingDomain: string;
  officeServerUrl: string;
  developerEmail: string;
  /** Where members can ask for help with their contact form. */
  conciergeEmail: string;

  clientViewExperiment: string;

  /** The template that a link to "create from a basic template" uses if it names no other. */
  basicTemplateId: string;

  webClientId: string;
  statsigAPIKey: string;
  appsflyerConfig: string;
  /** JSON text. */
  dataDogConfig: string;
}
