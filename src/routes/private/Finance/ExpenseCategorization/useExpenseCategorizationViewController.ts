/*
 * Holds the project choice for one expense and saves it. The project already linked is read once a
 * customer id is known; if none is known on mount, the customer is loaded first, and the new id
 * triggers the read. Saving closes the sheet before the request is sent, so the result is told
 * outside it through tellOfProject. Two refs carry what outlives a single render: whether the
 * member has picked, and the customer load in progress.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {FinanceController} from '@/controllers/Finance/FinanceController';
import {FinanceTransactionsController} from '@/controllers/Finance/FinanceTransactionsController';
import {isSupportedCurrency} from '@/controllers/Finance/isSupportedCurrency';
import {loadCustomer} from '@/controllers/Finance/loadCustomer';
import {pickProject, tellOfProject} from '@/controllers/Finance/projectOfPayment';
import type {Expense} from '@/controllers/Finance/showExpenseCategorizationSheet';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {ProjectReference} from '@/stores/financeRecords';

const {_LOAD, _ACTION, _SUCCESS} = ANALYTICS_EVENT_NAMES;
const EVENTS = ANALYTICS_PAGES.EXPENSE_CATEGORIZATION;

const close = (componentId: string, reason: string) =>
  NavigationAdapter.asyncDismissModal(componentId, `Expense categorization - ${reason}`);

export function useExpenseCategorizationViewController(componentId: string, expense: Expense) {
  const {date, amount, currency, cardLast4Digits, vendor, category, authorizationId} = expense;
  const [project, setProject] = useState<ProjectReference>();
  const [wasConnected, setWasConnected] = useState(false);
  // A ref, not state, because readProject checks it after an await. A state value would be the one
  // from the render in which the request began, and a late answer could overwrite the member's
  // pick.
  const isPicked = useRef(false);
  // Kept so that connect can wait for the load. If no load was needed it stays undefined, and
  // awaiting that just continues.
  const customerLoad = useRef<Promise<unknown>>(undefined);
  const customerId = FinanceController.getCustomer()?.id;

  // The state property tells whether the expense had a project on the server, not whether one has
  // been picked in the sheet.
  const track = (action: string) =>
    QNAnalyticsController.newTrackWithProperties(_ACTION, action, {
      state: wasConnected ? 'has_project' : 'no_project_attached',
    });

  /** Loads the project of the expense. If the member chooses another one in the meantime, their choice is kept. */
  async function readProject(id: string) {
    const connected = (await FinanceTransactionsController.getAuthorizationById(id, authorizationId))?.project;
    if (!connected) return;
    setWasConnected(true);
    if (!isPicked.current) setProject(connected);
  }

  useOnMount(() => QNAnalyticsController.newTrackWithProperties(_LOAD, EVENTS._LOAD));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another customer needs a new request
  useEffect(() => {
    // Runs on mount and again when the id changes from undefined to a real one, so exactly one of
    // the two branches applies each time.
    if (customerId) void readProject(customerId);
    else customerLoad.current = tryAndLog('Opening the bank account', loadCustomer);
  }, [customerId]);
  const leave = () => {
    track(EVENTS._CLOSE);
    void close(componentId, 'close');
  };
  useNavigationScreen(componentId, {}, leave, buttonId => {
    if (buttonId === Screens.EXPENSE_CATEGORIZATION._CLOSE) leave();
  });

  // The customer is read again after the wait, because the customerId of the render that was
  // pressed may still be undefined. The member is told of the outcome either way, while the
  // success event is sent for a success alone.
  async function connect(chosen: ProjectReference) {
    await customerLoad.current;
    const customer = FinanceController.getCustomer();
    const didSucceed = await FinanceTransactionsController.updateAuthorizationProject({
      customerId: customer?.id ?? '',
      authorizationId,
      project: chosen,
    });
    if (didSucceed) QNAnalyticsController.newTrackWithProperties(_SUCCESS, EVENTS._PROJECT_CONNECTED);
    tellOfProject('Expense', chosen, didSucceed);
    DatadogLogger.log('Connect project to expense', DatadogLogger.LogType._I, {didSucceed});
  }

  return {
    details: {
      date,
      amountInCents: amount,
      currency: isSupportedCurrency(currency) ? currency : '$',
      cardLast4Digits,
      merchant: vendor,
      category,
    },
    selectedProjectName: project?.name,

    onSelectProjectPress() {
      track(EVENTS._SELECT_PROJECT);
      // The ref is set before the state, so a project read that finishes afterwards leaves the
      // pick alone.
      void pickProject({componentId, type: 'expense', page: 'ExpenseCategorization'}, picked => {
        isPicked.current = true;
        setProject(picked);
      });
    },

    async onAddProjectPress() {
      if (!project) return;
      track(EVENTS._ADD_SELECTED_PROJECT);
      // Saving depends on what the dismissal resolves to: a press for which it gives a falsy value
      // sends no request, which keeps a double press from saving twice.
      const isFirstPress = await close(componentId, 'add project');
      if (isFirstPress) await connect(project);
    },
  };
}
