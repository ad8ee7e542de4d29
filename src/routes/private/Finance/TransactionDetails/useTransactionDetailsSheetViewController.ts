/*
 * Supplies the transaction details sheet with its values and actions. On each render it swaps the
 * opened record for the stored one with the same ID, derives the facts from it and builds the
 * handlers around it. A chosen project goes from the picker to `onProjectSelected`, then to the
 * update call that fits the record's kind, and last to `tellOfProject` with the outcome.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {FinanceController} from '@/controllers/Finance/FinanceController';
import {FinanceTransactionsController} from '@/controllers/Finance/FinanceTransactionsController';
import {pickProject, tellOfProject} from '@/controllers/Finance/projectOfPayment';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {ProjectReference} from '@/stores/financeRecords';
import {rootStore} from '@/stores/rootStore';
import {type FinanceRecord, isTransaction, transactionFacts} from './transactionFacts';

const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const {TRANSACTION} = ANALYTICS_PAGES;

/** If the records are loaded again while the sheet is open, new objects replace the old ones. */
function asStored(item: FinanceRecord): FinanceRecord {
  const {authorizations, transactions} = rootStore.financeStore;
  const records: FinanceRecord[] = isTransaction(item) ? transactions : authorizations;
  // The search stays within the record's own kind. If no stored record has the ID, the sheet goes
  // on with the object it was opened with.
  return records.find(({id}) => id === item.id) ?? item;
}

/**
 * Pending and posted records are updated by different calls, and the one for a pending record also
 * takes the customer's ID.
 */
const connect = (item: FinanceRecord, project: ProjectReference) =>
  isTransaction(item)
    ? FinanceTransactionsController.updateTransactionProject({transactionId: item.id, project})
    : FinanceTransactionsController.updateAuthorizationProject({
        customerId: FinanceController.getCustomer()?.id ?? '',
        authorizationId: item.id,
        project,
      });

export function useTransactionDetailsSheetViewController(componentId: string, opened: FinanceRecord) {
  const item = asStored(opened);
  const type = isTransaction(item) ? item.type : 'authorization';
  // Adds the record's type to the event, with 'authorization' standing for a pending one. `close`
  // sends its event without it.
  const track = (action: string, event: string = _ACTION) =>
    QNAnalyticsController.newTrackWithProperties(event, action, {type});

  useOnMount(() => track(TRANSACTION._LOAD, _LOAD));
  const close = () => {
    NavigationAdapter.dismissModal(componentId, 'Transaction details sheet');
    QNAnalyticsController.newTrackWithProperties(_ACTION, TRANSACTION._CLOSE);
  };
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === Screens.TOOLS.FINANCE.TRANSACTION_DETAILS_SHEET._CLOSE) close();
  });

  /** Saves the chosen project. The record shows it at once, and the previous project again if the request fails. */
  async function onProjectSelected(project: ProjectReference) {
    // The success event depends on the result, but `tellOfProject` is called with either result,
    // so it hears of a failed update too.
    const isAdded = await connect(item, project);
    if (isAdded) track(TRANSACTION._SELECT_PROJECT_SUCCESS);
    tellOfProject('Transaction', project, isAdded);
  }

  // Being a const, it stays narrowed inside the callback below, so `project` needs no second check
  // there.
  const {project} = item;
  return {
    ...transactionFacts(item),

    /** Missing if the transaction has no project that can be opened. */
    onShowProjectPress: project?.workspaceId
      ? () => {
          track(TRANSACTION._SHOW_PROJECT);
          NavigationAdapter.dismissModal(componentId, 'TransactionDetailsSheet');
          const {workspaceId, name: eventName} = project;
          void WorkspaceViewController.showWorkspaceWithJsonData({workspaceId, eventName}, 'transactionDetails');
        }
      : undefined,

    // The sheet isn't dismissed here, whereas showing the project dismisses it first.
    onSelectProjectPress() {
      track(TRANSACTION._SELECT_PROJECT);
      void pickProject({componentId, type: 'transaction', page: 'TransactionDetails'}, onProjectSelected);
    },
  };
}
