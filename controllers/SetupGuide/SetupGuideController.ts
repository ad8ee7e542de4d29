import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {BaseController} from '@/model/controllers/BaseController';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';
import {setupGuideItems} from './setupGuideItems';

const {_COMPLETED_SETUP_GUIDE_STEPS: SERVER_KEY} = UIPersistenceKeys;
const {_SETUP_GUIDE_COMPLETED_STEPS: STORAGE_KEY} = ASYNC_STORAGE;

/** An account that has just begun shows a little progress, too. */
const LEAST_PROGRESS = 0.08;

type Entry = {key: string; value: unknown};

/** The first steps of a new account, and which of them are done. A step that is done stays done. */
export class SetupGuideController extends BaseController {
  private static _instance?: SetupGuideController;

  static get instance() {
    SetupGuideController._instance ??= new SetupGuideController();
    return SetupGuideController._instance;
  }

  completedSteps: Record<string, true> = {};

  async init(queryServer: boolean) {
    Log.log('init SetupGuideController');
    const isSignedIn = !!UserController.instance.getConnectedUserID();
    this.onSetupGuideUpdated();
    try {
      this.merge(await AsyncUtils.getComplexObject(STORAGE_KEY, {}));
      if (queryServer && isSignedIn) await this.queryCompletedSteps();
    } catch (error) {
      Log.log('The steps of the setup guide did not load', error);
    }
    this.onSetupGuideUpdated();
  }

  /** The server's copy and the device's complete each other. */
  onFetchedUiPersistence(entries: Entry[]) {
    const known = entries.find(({key}) => key === SERVER_KEY)?.value as Record<string, unknown> | undefined;
    if (known) {
      this.merge(known);
      this.saveToAsyncStorage();
      this.onSetupGuideUpdated();
    }
    if (!known || Object.keys(this.completedSteps).some(step => !known[step])) this.saveToUiPersistence();
  }

  setItemChecked(step: string) {
    if (this.isItemChecked(step)) return;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'complete_setup_guide_step', {
      page: 'setup_guide',
      step,
    });
    this.completedSteps[step] = true;
    this.saveToUiPersistence();
    this.saveToAsyncStorage();
    this.onSetupGuideUpdated();
  }

  isItemChecked(step: string) {
    return !!this.completedSteps[step];
  }

  getSetupGuideItems = setupGuideItems;

  getIncompleteSteps() {
    return setupGuideItems().filter(({type}) => !this.isItemChecked(type));
  }

  /** From 0 to 1. */
  getPercentageCompleted() {
    const items = setupGuideItems();
    return (items.length - this.getIncompleteSteps().length) / items.length || LEAST_PROGRESS;
  }

  /** Steps that the member took elsewhere. */
  async queryCompletedSteps() {
    const steps = this.getIncompleteSteps().map(({type}) => type);
    if (!steps.length) return {};
    const answer = await UserController.getSetupGuideStepsCompletionStatus(steps);
    this.merge(Object.fromEntries(Object.entries(answer).filter(([, isDone]) => isDone === true)));
    this.onSetupGuideUpdated();
    return answer;
  }

  onFileSent() {
    this.setItemChecked(SETUP_GUIDE.TASK._SEND_INVOICE);
  }

  onVisitDesktop() {
    this.setItemChecked(SETUP_GUIDE.TASK._VISIT_DESKTOP);
  }

  removeAll() {
    this.completedSteps = {};
  }

  isShowSetupGuide() {
    return true;
  }

  onSetupGuideUpdated() {
    void AppEventBus.asyncEmit(EVENT.SETUP_GUIDE._UPDATE);
  }

  saveToUiPersistence() {
    const userId = UserController.instance.getConnectedUserID() ?? '';
    UiPersistenceUtils.updateUiPersistence(SERVER_KEY, this.completedSteps, userId).catch(error =>
      Log.log('failed to update uiPersistences CompletedSetupGuideSteps', error),
    );
  }

  saveToAsyncStorage() {
    AsyncUtils.setComplexObject(STORAGE_KEY, this.completedSteps).catch(error =>
      Log.log('failed to save CompletedSetupGuideSteps to Async Storage', error),
    );
  }

  private merge(steps: Record<string, unknown>) {
    for (const [step, isDone] of Object.entries(steps)) if (isDone) this.completedSteps[step] = true;
  }
}
