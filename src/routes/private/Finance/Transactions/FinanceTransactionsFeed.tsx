/*
 * Shows pending and posted transactions as a screen of their own. It reads the records and the
 * load status while rendering as an observer, so changes to the observables behind them draw it
 * again, and hands them to TransactionsList. It also supplies the actions for leaving and for
 * loading again.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {FinanceTransactionsController} from '@/controllers/Finance/FinanceTransactionsController';
import {loadBanking} from '@/controllers/Finance/loadBanking';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {TransactionsList} from './TransactionsList';

const {_LOAD, _BACK} = ANALYTICS_PAGES.TRANSACTIONS_FEED;
/**
 * The method is called without its controller here, so it must work without `this` or be bound
 * already.
 */
const track = QNAnalyticsController.newTrackWithProperties;

export const FinanceTransactionsFeed = observer(({componentId}: {componentId: string}) => {
  const {loadStatus} = rootStore.financeStore;
  const authorizations = FinanceTransactionsController.getAuthorizations();
  const transactions = FinanceTransactionsController.getTransactions();

  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD, _LOAD));
  // Used for the back button and also given to `useNavigationScreen` as a handler of its own.
  const leave = () => {
    NavigationAdapter.pop(componentId);
    track(ANALYTICS_EVENT_NAMES._ACTION, _BACK);
  };
  useNavigationScreen(componentId, {}, leave, buttonId => {
    if (buttonId === Screens.TOOLS.FINANCE.TRANSACTIONS_FEED._BACK) leave();
  });

  return (
    <View style={styles.screen}>
      <TransactionsList
        authorizations={authorizations}
        transactions={transactions}
        status={loadStatus}
        onRetry={loadBanking}
        containerStyle={styles.list}
      />
    </View>
  );
});

/**
 * The list scrolls itself, since `enableScroll` isn't passed, and `flex: 1` lets this view fill
 * the height it scrolls in.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  list: {paddingVertical: 24, paddingHorizontal: 16},
});
