/*
 * Records which screens a member looks at and for how long, and posts the records in production
 * builds. Screen changes, app state events and a heartbeat work on the same fields, which describe
 * one session. A snapshot of them is stored regularly, so that the next run can close a period
 * that ended with the app. A change of member or a long pause starts a new session, and a record
 * is sent only if its member is still signed in.
 */
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {ATTENTION_EVENTS} from '@/constants/AppConstants/ATTENTION_EVENTS';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {IS_ANDROID} from '@/platform/device';
import {AppEventBus} from './AppEventBus';
import {AsyncUtils} from './AsyncUtils';
import type {AttentionRecord, AttentionSnapshot} from './AttentionRecord';
import {Globals} from './Globals';
import {NetworkController} from './NetworkController';
import {StoreAccess} from './StoreAccess';
import {TestFairyController} from './TestFairyController';
import {tryAndLog} from './tryAndLog';
import {Uuid} from './Uuid';

/**
 * Limits how far the stored time can lag behind the real end if the app stops without an inactive
 * event.
 */
const HEARTBEAT_IN_MS = 15_000;
const MAX_PAUSE_IN_MS = 120_000;

const now = () => new Date().toISOString();
const connectedUserId = () => StoreAccess.member()?.id ?? null;
/**
 * Without a start time the duration is 0. The default for `to` is evaluated at each call, so it is
 * the current time.
 */
const secondsBetween = (from?: string, to = now()) =>
  from ? Math.round((Date.parse(to) - Date.parse(from)) / 1000) : 0;

/** Not for a member who has signed out: the request would have the credentials of the next member. */
async function send(record: AttentionRecord) {
  // Checked at the moment of sending, since a snapshot can belong to another member than the
  // present one.
  const memberId = connectedUserId();
  if (!memberId || record.userId !== memberId) return;
  const address = `${buildConfiguration.attentionUrl}/attention`;
  await NetworkController.authenticatedRequest(address, HTTPMethods._POST, {data: JSON.stringify(record)});
}

export class UserAttention {
  private static _instance?: UserAttention;

  /**
   * The constructor adds listeners and an interval that are never removed, so a second instance
   * would record everything twice.
   */
  static get instance() {
    UserAttention._instance ??= new UserAttention();
    return UserAttention._instance;
  }

  sessionId = '';
  /**
   * Number of records in this session so far. At 0, the next record opens the session as "active".
   */
  attentionPeriod = 0;
  lastTimestamp?: string;
  lastLoggedJSON?: AttentionRecord;
  lastLoggedUrl?: string;
  /**
   * The member at the last reset. A difference from the connected member reveals a login or logout
   * at the next screen change.
   */
  userId: string | null = null;
  /**
   * Set while the app is in the background, and undefined otherwise.
   */
  inactivityStartTime?: string;

  constructor() {
    AppEventBus.instance.addListener(EVENT.APPSTATE._ACTIVE, () => this.onActive());
    AppEventBus.instance.addListener(EVENT.APPSTATE._INACTIVE, () => this.onInactive());
    this.reset();
    void tryAndLog('Closing the last attention period', () => this.closeFormerRun());
    setInterval(() => this.keepSnapshot(), HEARTBEAT_IN_MS);
  }

  getLastScreen() {
    return this.lastLoggedUrl;
  }

  logAttentionScreenChange(route = '') {
    TestFairyController.setAttribute('pagename', route);
    TestFairyController.setScreenName(route);
    // The same screen again is no change, except at period 0: after a long pause, the unchanged
    // screen must still open the new session.
    if (route === this.lastLoggedUrl && this.attentionPeriod) return;

    const record = this.recordOf(route);
    const isOtherUser = record.userId !== this.userId;
    // A logout ends the period on the screen where the member was, so the new screen isn't
    // recorded as a destination.
    if (isOtherUser && !record.userId) {
      Object.assign(record, {eventType: ATTENTION_EVENTS._INACTIVE, toUrl: record.fromUrl});
    }
    // The first record of a session, or the first after a login, has no previous screen.
    if (!record.attentionPeriod || (isOtherUser && !this.userId)) {
      Object.assign(record, {eventType: ATTENTION_EVENTS._ACTIVE, fromUrl: null});
    }

    // The fields are updated only after the comparison, which needs the previous record. They are
    // updated before `post`, because that stores them in the snapshot.
    if (this.isNews(record)) {
      this.lastLoggedUrl = record.toUrl ?? undefined;
      this.lastTimestamp = record.timestamp;
      this.lastLoggedJSON = record;
      this.attentionPeriod += 1;
      this.post(record);
    }
    // The reset comes last, so the record above still carries the old session and period. The
    // snapshot is then stored again with the new session.
    if (isOtherUser) {
      this.reset();
      this.keepSnapshot();
    }
  }

  private recordOf(toUrl: string | null): AttentionRecord {
    return {
      sessionId: this.sessionId,
      attentionPeriod: this.attentionPeriod,
      eventType: ATTENTION_EVENTS._ROUTE_CHANGED,
      userId: connectedUserId(),
      fromUrl: this.lastLoggedUrl ?? null,
      toUrl,
      host: NetworkController.getCurrEnvDescription() ?? '',
      timestamp: now(),
      durationInSeconds: secondsBetween(this.lastTimestamp),
      userAgent: IS_ANDROID ? 'android_app' : 'ios_app',
      isMobile: true,
    };
  }

  /**
   * Only a route change can be dropped, namely one with the same member and the same two screens
   * as the last record.
   */
  private isNews(record: AttentionRecord) {
    const last = this.lastLoggedJSON;
    return (
      record.eventType !== ATTENTION_EVENTS._ROUTE_CHANGED ||
      record.eventType !== last?.eventType ||
      record.userId !== last.userId ||
      record.toUrl !== last.toUrl ||
      record.fromUrl !== last.fromUrl
    );
  }

  private post(record: AttentionRecord) {
    if (!Globals.IS_PROD_ENV) return;
    // A lost record doesn't matter, so a failed request is neither logged nor repeated.
    send(record).catch(() => {});
    this.keepSnapshot();
  }

  /**
   * `lastLoggedUrl` is kept on purpose: it is still the screen on display and the origin of the
   * next change.
   */
  private reset() {
    this.sessionId = Uuid.generateJobId();
    this.attentionPeriod = 0;
    this.lastTimestamp = undefined;
    this.lastLoggedJSON = undefined;
    this.inactivityStartTime = undefined;
    this.userId = connectedUserId();
  }

  private keepSnapshot() {
    const {sessionId, lastTimestamp, attentionPeriod, inactivityStartTime, lastLoggedUrl} = this;
    const snapshot: AttentionSnapshot = {
      sessionId,
      userId: connectedUserId(),
      timestamp: lastTimestamp,
      attentionPeriod,
      inactivityStartTime,
      lastLoggedUrl,
      heartbeat: now(),
    };
    // If the storage is full, only the last record of this period is lost.
    AsyncUtils.setComplexObject(ASYNC_STORAGE._ATTENTION_DATA, snapshot).catch(() => {});
  }

  /**
   * The former session is known only from the snapshot, as the constructor has already given this
   * run a new id.
   */
  private async closeFormerRun() {
    const snapshot = await AsyncUtils.getComplexObject<AttentionSnapshot | null>(ASYNC_STORAGE._ATTENTION_DATA, null);
    if (snapshot) this.close(snapshot);
    else this.keepSnapshot();
  }

  /** Sends the last record of a period, with the last time at which the member is known to have been active. */
  private close({sessionId, userId, timestamp, attentionPeriod = 0, ...rest}: AttentionSnapshot) {
    const soonAfter = timestamp && new Date(Date.parse(timestamp) + 1000).toISOString();
    // The start of the inactivity is the most exact end. Next comes the last heartbeat, and then
    // one second after the last record.
    const end = rest.inactivityStartTime ?? rest.heartbeat ?? soonAfter;
    // A snapshot from a time without a signed-in member has no `userId`, so there is no period to
    // close.
    if (!sessionId || !userId || !end) return;
    this.post({
      ...this.recordOf(rest.lastLoggedUrl ?? null),
      eventType: ATTENTION_EVENTS._INACTIVE,
      sessionId,
      userId,
      attentionPeriod,
      timestamp: end,
      durationInSeconds: secondsBetween(timestamp, end) || 1,
    });
  }

  private onInactive() {
    // The app may be ended in the background without further notice, so the time is stored at
    // once.
    this.inactivityStartTime = now();
    this.keepSnapshot();
  }

  private onActive() {
    // Copied first, because `reset` clears most of these fields before they are used for the last
    // time.
    const {inactivityStartTime, lastLoggedJSON, lastLoggedUrl, attentionPeriod} = this;
    this.inactivityStartTime = undefined;
    if (!inactivityStartTime || Date.now() - Date.parse(inactivityStartTime) <= MAX_PAUSE_IN_MS) return;
    // Must precede the reset. The period ends when the pause began: with the last record at
    // 10:00:00 and the pause from 10:01:50, the duration is 110 seconds, however long the pause
    // was.
    if (lastLoggedJSON) this.close({...lastLoggedJSON, inactivityStartTime, lastLoggedUrl, attentionPeriod});
    this.reset();
    if (lastLoggedUrl) this.logAttentionScreenChange(lastLoggedUrl);
  }
}
