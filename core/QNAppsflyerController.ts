/*
 * Starts the attribution service and handles its two callbacks. Install data is only logged, while
 * a marketing link is decoded and put into the deepLinkingStore as a URL of the app's own server.
 * The hosts of click counters are set before the start, and the device id is fetched alongside it.
 * Failures are caught and logged here, so they don't stop the start of the app.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {type AttributedLink, attribution} from '@/platform/integrations/attribution';
import {DatadogLogger} from './DatadogLogger';
import {DeepLinkAnalytics} from './DeepLinkAnalytics';
import {Log} from './Log';
import {NetworkController} from './NetworkController';
import {QNAnalyticsController} from './QNAnalyticsController';
import {StoreAccess} from './StoreAccess';

const pretty = (value: unknown) => JSON.stringify(value, null, 2);

/**
 * `atob` returns one character per byte, so the bytes are written as percent escapes and decoded
 * together as UTF-8: "ü" arrives as C3 BC and is read from "%C3%BC". An empty text would leave a
 * lone "%", which throws, so the caller checks for a value first.
 */
function fromBase64(text: string) {
  // Without the padding, a line feed would become "%a" instead of "%0a", and the decoding would
  // throw.
  const bytes = [...atob(text)].map(character => character.charCodeAt(0).toString(16).padStart(2, '0'));
  return decodeURIComponent(`%${bytes.join('%')}`);
}

/** The attribution service reports where an install came from and which marketing link has opened the app. */
export const QNAppsflyerController = {
  async initAppsflyer() {
    QNAppsflyerController.setResolveDeepLinkURLs();
    // Not awaited, so a slow id doesn't delay the start. The method catches its own errors, so no
    // rejection is left unhandled.
    void QNAppsflyerController.setAFDeviceId();
    try {
      const response = await attribution.start({
        key: buildConfiguration.appsflyerConfig,
        onInstall: logInstall,
        onLink: takeLink,
      });
      Log.log('appsflyer result is', JSON.stringify(response));
    } catch (error) {
      Log.error('appsflyer error is', error);
    }
  },

  setResolveDeepLinkURLs() {
    const hosts = attribution.setResolvedHosts(buildConfiguration.countingLinkHosts);
    Log.log('setResolveDeepLinkURLs', JSON.stringify(hosts));
  },

  async setAFDeviceId() {
    try {
      const id = await attribution.deviceId();
      // The id can arrive before the stores are loaded; `whenThere` then delivers it later.
      StoreAccess.whenThere(({settingsStore}) => settingsStore.setAppsFlyerDeviceId(id));
    } catch (error) {
      Log.log('appsFlyer.getAppsFlyerUID error: ', error);
    }
  },

  /** Undefined until the attribution service has returned the id. */
  getAFDeviceId: () => StoreAccess.get()?.settingsStore.appsFlyerDeviceId,

  setIdentity(userId?: string | null) {
    if (userId) attribution.setUserId(userId);
  },

  addPushDeviceToken: attribution.setPushToken,

  trackRegisterEvent({companyType, quizRevenue}: {companyType?: string; quizRevenue?: string}) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'af_complete_registration', {
      company_type: companyType,
      quiz_revenue: quizRevenue,
    });
  },
};

function logInstall(data: Record<string, unknown>) {
  Log.log('QNAppsflyerController onInstallConversionDataCanceller', pretty(data));
  // The conversion accepts both the boolean and the text "true".
  if (String(data.is_first_launch) !== 'true') {
    Log.log('This is not first launch');
  } else if (data.af_status === 'Non-organic') {
    const source = `Media source: ${data.media_source} Campaign: ${data.campaign}`;
    Log.log(`This is first launch and a Non-Organic install. ${source}`);
  } else if (data.af_status === 'Organic') {
    Log.log('This is first launch and a Organic Install');
  }
}

/** Stores the link until the app is ready to open it. */
function takeLink({deepLinkStatus, data}: AttributedLink) {
  Log.log('QNAppsflyerController onDeepLink Data:', pretty({deepLinkStatus, data}));
  if (deepLinkStatus === 'NOT_FOUND' || 'a' in data) return;
  DatadogLogger.log('deep link opened', 'Info', {data});

  try {
    // Decoding comes before the store is touched, so damaged metadata ends in the catch block and
    // the store keeps its earlier value. A link without metadata skips the decoding.
    const metaData = data.metaData && JSON.parse(fromBase64(data.metaData));
    const {deep_link_value, deep_link_sub1, media_source, campaign, af_sub1} = data;
    // A link without a destination has nothing to open, so it goes to the analytics only.
    if (!deep_link_value) {
      DeepLinkAnalytics.sendAnalyticsIfAppsflyerLink(data);
      return;
    }
    // The value is appended as a path: "app/flows" becomes the server's URL followed by
    // "/app/flows".
    StoreAccess.get()?.deepLinkingStore.setDeepLinkData({
      url: `${NetworkController.getQNUrl()}/${deep_link_value}`,
      appsFlyerProps: {deep_link_value, deep_link_sub1, media_source, campaign, af_sub1, metaData},
      useDirectHandling: true,
    });
  } catch (error) {
    DatadogLogger.log('onDeepLink Error', 'Error', {error: String(error), data});
    Log.log('onDeepLink Error', error);
  }
}
