/*
 * Turns calls for tracking, screens and identity into events and puts them into an outbox. `send`
 * adds what they have in common: the current user, a stored visitor id, a message id, the time and
 * the destinations. The outbox callback wraps a batch in the write key and app version. Call
 * `start` first, because events added earlier carry no destinations.
 */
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

/** Where the service hands the events on to. */
interface Destination {
  name: string;
  accepts?(event: AnalyticsEvent): boolean;
}

interface Options {
  writeKey: string;
  destinations: Destination[];
}

const VISITOR_KEY = 'analytics.visitor';

let options: Options = {writeKey: '', destinations: []};
let userId: string | undefined;

/**
 * The id survives restarts through storage. If storage throws, the event still goes out, with the
 * id 'unknown'.
 */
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

/** The batch call of the service's HTTP tracking interface. */
const outbox = serviceOutbox('analytics', batch => ({
  body: {
    batch,
    writeKey: options.writeKey,
    sentAt: new Date().toISOString(),
    context: {app: {version: appVersion, build: buildNumber}},
  },
}));

function send(event: AnalyticsEvent) {
  // Yields an object such as {a: true, b: false}. A destination without `accepts` takes every
  // event.
  const integrations = Object.fromEntries(
    options.destinations.map(({name, accepts}) => [name, accepts?.(event) ?? true]),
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
    options = given;
  },

  track: (event: string, properties: object = {}) => send({type: 'track', event, properties}),
  screen: (name: string) => send({type: 'screen', name}),

  /** Without an id the traits are those of whoever is known so far. */
  identify(id?: string | null, traits: object = {}) {
    // Must come before `send`, which reads `userId`. A missing or null id keeps the previous one,
    // so this can't be used to forget a user.
    userId = id ?? userId;
    send({type: 'identify', traits});
  },

  flush: () => deliverAll(),
};
