/*
 * Decides after a success, such as a payment, whether to ask the member for a rating, to open the
 * referral page or to do nothing. The decision rests on one record, held in the store and saved on
 * the server. It must be loaded before it can be trusted, so an event first waits for a load if
 * the record isn't known. A rating has priority, and the referral page gets its turn only if no
 * rating is asked for. Both outcomes write their time back into the record, which starts the next
 * pause.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {ShowReferralSource} from '@/constants/ShowReferralSource';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {createSessionCheck} from '@/core/createSessionCheck';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';
import {openReferralPage} from '@/navigation/openReferralPage';
import {requestReview} from '@/platform/review';
import type {RateAppRecord} from '@/stores/RateAppStore';
import {rootStore} from '@/stores/rootStore';
import {isRatingDue, isReferralDue} from './isPromptDue';
import {showRateSheet} from './showRateSheet';

const INQUIRIES_WITHOUT_PROMPT = 3;
/**
 * There are as many counts as pauses in `isRatingDue`. After the third request the count starts
 * again at 1.
 */
const MAX_TRIGGERS = 3;

const record = () => rootStore.rateAppStore.rateAppData;
const track = (type: string, action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(type, action, {...properties});

/** The store comes first, so that the member isn't asked again even if the request to the server fails. */
function save(value: RateAppRecord) {
  rootStore.rateAppStore.setRateAppData(value);
  const userId = UserController.getConnectedUserID() ?? '';
  return UiPersistenceUtils.createOrUpdateUIPersistence(UIPersistenceKeys._MOBILE_APP_REVIEW, {...value}, userId);
}

/**
 * The load in progress, or undefined if none is running.
 */
let loading: Promise<void> | undefined;

async function load() {
  const isMemberHere = createSessionCheck();
  try {
    const userId = UserController.getConnectedUserID() ?? '';
    await UserController.refreshUser(userId, true, true);
    // The session may have changed during the request. The answer then must not reach the store.
    if (!isMemberHere()) return;
    const kept = UiPersistenceUtils.getUIPersistenceValue(UIPersistenceKeys._MOBILE_APP_REVIEW);
    if (kept) {
      // Defaults for a saved record that lacks these fields. They are spread first, so saved
      // values win.
      const counts = {referralPopupShownTimestamp: 0, newInquiryTriggers: 0};
      rootStore.rateAppStore.setRateAppData({...counts, ...kept.value} as RateAppRecord);
    } else {
      await save(fromOlderCounter());
    }
  } catch (error) {
    // The error ends here, so `init` resolves even after a failure. Callers have to look at
    // `isKnown` to learn whether there is a record.
    Log.log('The rating record did not load', error);
  }
}

/** Asks rarely, and not after the same kind of success as in the last two cases. */
export const RateAppController = {
  /** Calls during a load share it: a second response could undo what was saved in the meantime. */
  init() {
    loading ??= load().finally(() => {
      loading = undefined;
    });
    return loading;
  },

  async onTriggerInitiated(trigger: ERateAppTriggers, force = false) {
    const settings = rootStore.apiKeyStore.apiKeys;
    track(ANALYTICS_EVENT_NAMES._SERVER, 'app_rating_trigger', {type: trigger, isRateAppOn: settings.RATE_APP_ON});
    try {
      if (!rootStore.rateAppStore.isKnown) await RateAppController.init();
      // Without the record, an ordinary event can't tell when the member was last asked, so it
      // gives up. A forced request still goes ahead but saves nothing, because new counts would
      // replace the unknown ones.
      if (!rootStore.rateAppStore.isKnown) return force ? await requestRating(trigger) : undefined;
      if (!isWorthAsking(trigger)) return;
      const isNew = !record().lastTwoTriggersInitiated.includes(trigger);
      // `force` skips the switch, the check for repeated events and the pause. If one of these
      // stops an ordinary event, the referral page is considered instead.
      if (force || (settings.RATE_APP_ON && isNew && isRatingDue(record(), settings))) {
        await askForRating(trigger);
      } else if (settings.REFERRALS_ON && isReferralDue(record(), settings)) {
        await openReferralPage(ShowReferralSource.TRIGGER);
        // Uses the record as it is after the page has opened, and changes only the time of the
        // popup.
        await save({...record(), referralPopupShownTimestamp: Date.now()});
      }
    } catch (error) {
      track(ANALYTICS_EVENT_NAMES._ERROR, 'app_rating_popup', {
        type: trigger,
        source: 'internal_error',
        error: JSON.stringify(error),
      });
      Log.log('error in rate', error);
    }
  },
};

/** Older versions of the app have only counted how often the member was asked. */
function fromOlderCounter(): RateAppRecord {
  const {totalCount, lastDateShown} = rootStore.rateMeStore;
  // A total of 7 becomes 3, so that the count still has a matching pause. Without a date the time
  // is 0, which makes the pause look long over.
  return {
    triggersInitiated: Math.min(totalCount, MAX_TRIGGERS),
    lastTriggerInitiatedTimestamp: lastDateShown ? new Date(lastDateShown).getTime() : 0,
    lastTwoTriggersInitiated: [],
    isCreatProjectTriggered: false,
    referralPopupShownTimestamp: 0,
    newInquiryTriggers: 0,
  };
}

function isWorthAsking(trigger: ERateAppTriggers) {
  // True after a request that a new project has caused. A later request for another event sets the
  // flag back to false.
  if (trigger === ERateAppTriggers.ProjectCreated) return !record().isCreatProjectTriggered;
  if (trigger !== ERateAppTriggers.NewInquiry) return true;

  const {newInquiryTriggers} = record();
  // Not awaited, so the decision doesn't wait for the server. The store is updated before the
  // request starts, so later reads of the record already see the raised count.
  void save({...record(), newInquiryTriggers: newInquiryTriggers + 1});
  // Compares the count from before this inquiry: 0, 1 and 2 are too few, and 3, at the fourth
  // inquiry, is enough.
  return newInquiryTriggers >= INQUIRIES_WITHOUT_PROMPT;
}

async function requestRating(trigger: ERateAppTriggers) {
  // In other environments the store isn't called, and the request counts as shown.
  const isStoreAsking = Globals.IS_PROD_ENV || Globals.IS_DEBUG ? await requestReview() : true;
  if (isStoreAsking) {
    track(ANALYTICS_EVENT_NAMES._LOAD, 'app_rating_popup', {type: trigger});
  } else {
    track(ANALYTICS_EVENT_NAMES._ERROR, 'app_rating_popup', {type: trigger, source: 'not_supported'});
    await showRateSheet();
  }
}

/** Also saved if the app has shown its own sheet. Otherwise the sheet would appear again after each success. */
async function askForRating(trigger: ERateAppTriggers) {
  await requestRating(trigger);
  // Read only after the dialog, so that changes made in the meantime are kept. The remembered
  // events move up by one: [A, B] followed by C becomes [B, C].
  const {triggersInitiated, lastTwoTriggersInitiated} = record();
  await save({
    ...record(),
    triggersInitiated: triggersInitiated === MAX_TRIGGERS ? 1 : triggersInitiated + 1,
    lastTriggerInitiatedTimestamp: Date.now(),
    lastTwoTriggersInitiated: [lastTwoTriggersInitiated[1], trigger],
    isCreatProjectTriggered: trigger === ERateAppTriggers.ProjectCreated,
  });
}
