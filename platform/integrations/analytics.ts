import {appVersion, buildNumber} from '../appVersion';
import {storage} from '../storage';
import {uniqueId} from '../uniqueId';
import {deliverAll} from './Outbox';
import {serviceOutbox} from './serviceOutbox';

export interface AnalyticsEvent {
  type: 'track' | 'screen' | 'identify';
  event?: string;
  name?: string;
  properties?: object;
  traits?: object;
}

/** Another service to which the analytics service forwards the events. */
interface Destination {
  name: string;
  accepts?(event: AnalyticsEvent): boolean;
}

interface Options {
  /**
   * Loaded from the server. At the very first start, `start` is called without the key, and again when it is loaded.
   * Until then, the events wait.
   */
  writeKey?: string;
  destinations: Destination[];
}

const VISITOR_KEY = 'analytics.visitor';

let options: Options | undefined;
let userId: string | undefined;

function visitorId() {
  try {
    const known = storage.getItem(VISITOR_KEY);
    if (known) return known;
    const fresh = uniqueId();
    storage.setItem(VISITOR_KEY, fresh);
    return fresh;
  } catch {
    return 'unknown';
  }
}

const outbox = serviceOutbox('analytics', batch => ({
  body: {
    batch,
    writeKey: options?.writeKey,
    sentAt: new Date().toISOString(),
    context: {app: {version: appVersion, build: buildNumber}},
  },
}));
outbox.isHeld = true;

function send(event: AnalyticsEvent) {
  const integrations = Object.fromEntries(
    (options?.destinations ?? []).map(({name, accepts}) => [name, accepts?.(event) ?? true]),
  );
  outbox.add({
    ...event,
    integrations,
    userId,
    anonymousId: visitorId(),
    messageId: uniqueId(),
    timestamp: new Date().toISOString(),
  });
}

export const analytics = {
  start(given: Options) {
    const isKeyLate = options && outbox.isHeld && given.writeKey !== undefined;
    options = given;
    outbox.isHeld = given.writeKey === undefined;
    if (isKeyLate) void deliverAll();
  },

  track: (event: string, properties: object = {}) => send({type: 'track', event, properties}),
  screen: (name: string) => send({type: 'screen', name}),

  /** Without an id, the traits belong to the current user. */
  identify(id?: string | null, traits: object = {}) {
    userId = id ?? userId;
    send({type: 'identify', traits});
  },

  flush: () => deliverAll(),
};
