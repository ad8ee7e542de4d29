import type {ServiceName} from '../integrations/serviceUrl';
import type {ProviderAddresses, SocialProvider} from '../integrations/socialSignIn';

/** What differs from build to build. Every address is an origin without a slash at its end. */
export interface BuildConfiguration {
  isProdEnv: boolean;
  isDebug: boolean;
  isSimulator: boolean;

  apiUrl: string;
  productionApiUrl: string;
  webAppUrl: string;
  financeApiUrl: string;
  attentionUrl: string;
  /** Where the outside services are reached that have no address of their own. */
  outsideUrl: string;
  serviceUrls: Partial<Record<ServiceName, string>>;
  /** Where members of other services sign in. The app is a client without a secret of its own. */
  signInPages: Partial<Record<SocialProvider, ProviderAddresses>>;
  /** How long what is told to outside services is collected. */
  outsidePauseInMs: number;
  imageHostUrl: string;
  imageCloudName: string;
  /** Whom the places service wants named below its suggestions. */
  placesCredit: string;
  /** Host name of the scheduling site. */
  schedulerDomain: string;
  unitCardThemeUrl: string;

  /** Host name of the links that carry a visitor into the app. */
  attributionLinkHost: string;
  /** Host names of the links in newsletters that only count the tap and lead on. */
  countingLinkHosts: string[];

  webSiteUrl: string;
  helpCentreUrl: string;
  assetStorageUrl: string;
  appStoreId: string;

  qaServerUrl: string;
  stagingDomain: string;
  officeServerUrl: string;
  developerEmail: string;
  /** Who helps members with their contact form. */
  conciergeEmail: string;

  /** The experiment that gives one group of accounts the page of a client. */
  clientViewExperiment: string;

  /** The file of the gallery from which links to a basic template start. */
  basicTemplateId: string;

  webClientId: string;
  statsigAPIKey: string;
  appsflyerConfig: string;
  /** JSON text. */
  dataDogConfig: string;
}
