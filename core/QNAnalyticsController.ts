/*
 * Sends events, screens and the member's traits to the analytics services. An event is named after
 * its type and action, logged, and then dropped unless analytics are enabled; otherwise it gets
 * the account's properties and also goes to `FullStoryHelper`. Nothing is sent before
 * `startAnalytics` has set `isStarted`. Logins, sign-ups, shares and screens need just that flag,
 * while other events and traits also need a production build or the developer's feature flag.
 */
import {analytics} from '@/platform/integrations/analytics';
import {ApiKeys} from './ApiKeys';
import {AppsFlyerFilterPlugin} from './AppsFlyerFilterPlugin';
import {argsToString} from './argsToString';
import {DeviceInfoController} from './DeviceInfoController';
import {FullStoryHelper} from './FullStoryHelper';
import {Globals} from './Globals';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

type Properties = Record<string, unknown>;

interface IdentifiedUser {
  id: string | null;
  email?: string | null;
  name?: string | null;
  qnUserType?: unknown;
  account?: {predictedMemberSegment?: string | null} | null;
  isUserCompanyActivated?(): boolean | null | undefined;
}

let isStarted = false;

/**
 * The type `action` with `deep_linking_open` gives `action:deep_linking_open`. If the action is
 * missing or isn't a string, the type alone is the name.
 */
const eventName = (type: string, action: unknown) =>
  action && typeof action === 'string' ? `${type}:${action}` : type;

function withAccount(properties?: Properties) {
  const member = StoreAccess.member();
  if (!member) return properties;
  const accountId = member.account?.id;
  // A copy, so the caller's object stays unchanged. The account comes after the spread and
  // therefore replaces the caller's properties of the same name.
  return {
    ...properties,
    ...(member.statsigStableId && {statsig_stable_id: member.statsigStableId}),
    account_id: accountId,
    statsigCustomIDs: ['account_id', accountId ?? null],
  };
}

const isAnalyticsEnabled = () =>
  isStarted && (Globals.IS_PROD_ENV || !!StoreAccess.get()?.featureFlagStore.analyticsEnabled);

/** Sends the event even if analytics are turned off in a development build. */
function trackAlways(event: string, properties: object) {
  if (isStarted) analytics.track(event, properties);
}

function newTrackWithProperties(type: string, action = '', properties?: Properties) {
  const name = eventName(type, action);
  Log.log(`Mixpanel: ${name} ${properties ? argsToString(properties) : 'empty'}`);
  if (!isAnalyticsEnabled()) return;

  const all = withAccount(properties);
  analytics.track(name, all);
  FullStoryHelper.onFullStoryEvent(name, all ?? {});
}

function identifyUser(userId?: string | null, traits?: object) {
  if (isAnalyticsEnabled()) analytics.identify(userId, traits);
}

const members = {
  async startAnalytics() {
    const filter = new AppsFlyerFilterPlugin();
    analytics.start({
      writeKey: ApiKeys.areKnown() ? (ApiKeys.getApiKeysWrapper()?.SEGMENT_IO_WRITE_KEY ?? '') : undefined,
      destinations: [
        {name: 'AppsFlyer', accepts: event => !!filter.execute(event)},
        {name: 'Firebase'},
        {name: 'Mixpanel'},
      ],
    });
    isStarted = true;
  },

  logAnalytics: newTrackWithProperties,
  newTrackWithProperties,

  startScreen(name: string) {
    if (isStarted) analytics.screen(name);
  },

  identifyUser,

  registerUserProperties(user: IdentifiedUser) {
    // Missing values become words here: a segment of null is sent as the text `undefined`, and an
    // unknown activation as `false`.
    identifyUser(user.id, {
      $email: user.email,
      $name: user.name,
      email: user.email,
      js_version: String(Globals.SCRIPT_VERSION),
      'activated?': user.isUserCompanyActivated?.() === true ? 'true' : 'false',
      predicted_member_segment: String(user.account?.predictedMemberSegment ?? undefined),
      user_qn_system_type: String(user.qnUserType),
      xcode_version: DeviceInfoController.getVersionWrapper(),
      microservice: 'mobile',
    });
  },

  resetAnalytics() {
    // This only flushes; `isStarted` stays true, so later events are still sent.
    if (isAnalyticsEnabled()) void analytics.flush();
  },

  trackSpecialLogin: (method: string) => trackAlways('login', {method}),
  trackSpecialSignUp: (method: string) => trackAlways('sign_up', {method}),
  trackSpecialShare: (content_type: string, item_id: string) => trackAlways('share', {content_type, item_id}),
  isAnalyticsEnabled,
};

/**
 * `Object.assign` returns `members` itself, so `QNAnalyticsController` and its `sharedInstance`
 * are one and the same object.
 */
export const QNAnalyticsController = Object.assign(members, {sharedInstance: members});
