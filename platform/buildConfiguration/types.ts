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
  imageHostUrl: string;
  imageCloudName: string;
  /** Host name of the scheduling site. */
  schedulerDomain: string;
  unitCardThemeUrl: string;

  webSiteUrl: string;
  helpCentreUrl: string;
  assetStorageUrl: string;
  appStoreId: string;

  qaServerUrl: string;
  stagingDomain: string;
  officeServerUrl: string;
  developerEmail: string;

  webClientId: string;
  statsigAPIKey: string;
  appsflyerConfig: string;
  /** JSON text. */
  dataDogConfig: string;
}
