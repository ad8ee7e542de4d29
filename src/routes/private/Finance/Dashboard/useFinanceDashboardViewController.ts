/*
 * Supplies the dashboard with its figures and actions. On mount it starts a load, view tracking
 * and a watch on the app state; the figures are then read from the controllers on each render, so
 * they follow the stores if the caller is an observer. Closing the screen and opening the full
 * feed both go through leave, which ends the view tracking and reports the action.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {FinanceController} from '@/controllers/Finance/FinanceController';
import {FinanceTransactionsController} from '@/controllers/Finance/FinanceTransactionsController';
import {DebitCardStatus, DebitCardType} from '@/controllers/Finance/FinanceTypes';
import {FinanceViewController} from '@/controllers/Finance/FinanceViewController';
import {loadBanking} from '@/controllers/Finance/loadBanking';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {RumTracker} from '@/core/RumTracker';
import {StatsigController} from '@/core/StatsigController';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {appState} from '@/platform/appState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {DebitCard} from '@/stores/financeRecords';
import {rootStore} from '@/stores/rootStore';

const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const PAGE = ANALYTICS_PAGES.FINANCE_DASHBOARD;
const view = {viewKey: PrivateRoutes.FinanceDashboard};
const VIRTUAL: string[] = [DebitCardType.INDIVIDUAL_VIRTUAL, DebitCardType.BUSINESS_VIRTUAL];

const track = (event: string, action: string) => QNAnalyticsController.newTrackWithProperties(event, action);

const isActiveVirtualCard = ({status, type}: DebitCard) => status === DebitCardStatus.ACTIVE && VIRTUAL.includes(type);

export function useFinanceDashboardViewController(componentId: string) {
  const {loadStatus} = rootStore.financeStore;
  const customer = FinanceController.getCustomer();
  // Fixed at the first render on purpose: once the customer arrives, !customer turns false, and
  // without useState the balance would lose its count-up.
  const [isFirstLoad] = useState(!customer);

  const leave = (action: string) => {
    void RumTracker.stopViewTracking(view);
    track(_ACTION, action);
  };

  useOnMount(() => {
    void loadBanking();
    void RumTracker.startViewTracking({...view, viewName: 'Finance Dashboard'});
    track(_LOAD, PAGE._LOAD);
    // On each reported change of app state the customer token is checked again, and the dashboard
    // closes if it is no longer valid. The reason text differs from that of a normal close.
    return appState.subscribe(() => {
      if (FinanceController.hasValidCustomerToken()) return;
      FinanceViewController.closeFinanceDashboardScreen(componentId, 'FinanceDashboard - invalid customerToken');
    });
  });
  const close = () => {
    FinanceViewController.closeFinanceDashboardScreen(componentId, 'FinanceDashboard');
    leave(PAGE._CLOSE);
  };
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === Screens.TOOLS.FINANCE.DASHBOARD._BACK) close();
  });

  // The lists are cut to the first two authorizations and the first three transactions; shorter
  // lists pass whole. With no customer the balance is undefined, which the screen takes as not
  // loaded. If several virtual cards are active, the first one in the list wins.
  return {
    isFirstLoad,
    loadStatus,
    balance: customer?.primaryAccount.availableBalance,
    authorizations: FinanceTransactionsController.getAuthorizations().slice(0, 2),
    transactions: FinanceTransactionsController.getTransactions().slice(0, 3),
    customerToken: FinanceController.getCustomerToken()?.token,
    displayDebitCard: StatsigController.getFeatureGate('finance_mobile_debit_card'),
    virtualCard: FinanceController.getDebitCards().find(isActiveVirtualCard),

    onShowAllPress() {
      // Ignores the press while the very first load is running. On a later visit isFirstLoad is
      // false, so a refresh in the background doesn't block the button.
      if (isFirstLoad && loadStatus === 'loading') return;
      void FinanceViewController.showTransactionsFeedScreen(componentId);
      leave(PAGE._SHOW_ALL);
    },
  };
}
