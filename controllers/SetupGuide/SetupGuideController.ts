/*
 * Keeps the set of completed steps in memory and brings it together from the device's storage, the
 * member's entry on the server and the server's own check. Steps from these sources go through
 * `merge`, which only adds. A step completed in the app goes through `setItemChecked`, which also
 * reports and saves it. After a change the update event tells listeners to read the state again.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {withInstance} from '@/core/withInstance';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';
import {setupGuideItems} from './setupGuideItems';

const {_COMPLETED_SETUP_GUIDE_STEPS: SERVER_KEY} = UIPersistenceKeys;
const {_SETUP_GUIDE_COMPLETED_STEPS: STORAGE_KEY} = ASYNC_STORAGE;

/** The progress bar is never empty, even if no step is completed. */
const MIN_PROGRESS = 0.08;

type Entry = {key: string; value: unknown};

/**
 * A completed step has the value true, and a step that isn't completed has no key.
 */
let completedSteps: Record<string, true> = {};

const isItemChecked = (step: string) => !!completedSteps[step];

const getIncompleteSteps = () => setupGuideItems().filter(({type}) => !isItemChecked(type));

const onSetupGuideUpdated = () => void AppEventBus.asyncEmit(EVENT.SETUP_GUIDE._UPDATE);

/**
 * A false value is skipped and doesn't delete. With `{a: true}` in memory, `{a: false, b: true}`
 * gives `{a: true, b: true}`.
 */
function merge(steps: Record<string, unknown>) {
  for (const [step, isDone] of Object.entries(steps)) if (isDone) completedSteps[step] = true;
}

/** The newer setup guide saves its steps in the same entry on the server. */
function saveToUiPersistence() {
  const userId = UserController.getConnectedUserID() ?? '';
  void UiPersistenceUtils.createOrUpdateUIPersistence(SERVER_KEY, completedSteps, userId);
}

function saveToAsyncStorage() {
  AsyncUtils.setComplexObject(STORAGE_KEY, completedSteps).catch(error =>
    Log.log('failed to save CompletedSetupGuideSteps to Async Storage', error),
  );
}

/** Asks the server which steps the member has completed elsewhere. */
async function queryCompletedSteps() {
  const steps = getIncompleteSteps().map(({type}) => type);
  // With all steps completed there is nothing to ask, so no request is sent.
  if (!steps.length) return {};
  const response = await UserController.getSetupGuideStepsCompletionStatus(steps);
  // `merge` would accept any truthy value, so everything but a real true is removed first. Steps
  // found here are neither reported nor saved, unlike those of `setItemChecked`.
  merge(Object.fromEntries(Object.entries(response).filter(([, isDone]) => isDone === true)));
  onSetupGuideUpdated();
  return response;
}

function setItemChecked(step: string) {
  // Without this, a repeated call would report the step to analytics again.
  if (isItemChecked(step)) return;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'complete_setup_guide_step', {
    page: 'setup_guide',
    step,
  });
  // Must come before the saves, which write the whole object, and before the event, whose
  // listeners read it.
  completedSteps[step] = true;
  saveToUiPersistence();
  saveToAsyncStorage();
  onSetupGuideUpdated();
}

/** The older setup guide. A completed step stays completed. */
export const SetupGuideController = withInstance({
  async init(queryServer: boolean) {
    Log.log('init SetupGuideController');
    const isSignedIn = !!UserController.getConnectedUserID();
    // Listeners are told once before loading and once after it, even if loading fails.
    onSetupGuideUpdated();
    try {
      // Storage comes first, so the query to the server leaves out the steps that the device
      // already knows.
      merge(await AsyncUtils.getComplexObject(STORAGE_KEY, {}));
      if (queryServer && isSignedIn) await queryCompletedSteps();
    } catch (error) {
      Log.log('The steps of the setup guide did not load', error);
    }
    onSetupGuideUpdated();
  },

  onFetchedUiPersistence(entries: Entry[]) {
    const known = entries.find(({key}) => key === SERVER_KEY)?.value as Record<string, unknown> | undefined;
    if (known) {
      merge(known);
      saveToAsyncStorage();
      onSetupGuideUpdated();
    }
    // Checked after the merge: the entry is written if it is absent or lacks a local step. With
    // `{a: true}` from the server and a and b in memory, b is missing and all steps are sent. If
    // nothing is missing, no request is made.
    if (!known || Object.keys(completedSteps).some(step => !known[step])) saveToUiPersistence();
  },

  // A getter, because `removeAll` replaces the object and a plain property would still hold the
  // old one.
  get completedSteps() {
    return completedSteps;
  },

  setItemChecked,
  isItemChecked,
  getSetupGuideItems: setupGuideItems,
  getIncompleteSteps,

  /** A number up to 1. */
  getPercentageCompleted() {
    const items = setupGuideItems();
    // Only steps in the current list count. One of five gives 0.2, while 0 falls through to the
    // minimum, as does the NaN of an empty list.
    return (items.length - getIncompleteSteps().length) / items.length || MIN_PROGRESS;
  },

  queryCompletedSteps,
  onFileSent: () => setItemChecked(SETUP_GUIDE.TASK._SEND_INVOICE),
  onVisitDesktop: () => setItemChecked(SETUP_GUIDE.TASK._VISIT_DESKTOP),

  removeAll() {
    // Storage and the server keep their steps, so a later `init` or fetch can bring them back.
    completedSteps = {};
  },

  isShowSetupGuide: () => true,
  onSetupGuideUpdated,
});
