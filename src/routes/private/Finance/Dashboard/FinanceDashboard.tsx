/*
 * Lays out the finance dashboard: balance, a few recent transactions, the debit card panel if its
 * feature gate is on, and the legal text. The data comes from the view controller hook, which
 * reads the stores during render; the observer wrapper is what redraws the screen when that data
 * changes. Retries here and in the transactions list go through loadBanking, whose outcome returns
 * as a new load status.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {loadBanking} from '@/controllers/Finance/loadBanking';
import {Icon} from '@/src/app/Components/images/Icon';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {TransactionsList} from '../Transactions/TransactionsList';
import {Balance} from './Balance';
import {CardPanel} from './CardPanel';
import {useFinanceDashboardViewController} from './useFinanceDashboardViewController';

const DISCLOSURE =
  'Quillnest is a financial technology company and is not a bank. Banking services provided by Unit; Member FDIC. The Quillnest Visa® Debit Card is issued by Unit pursuant to a license from Visa U.S.A. Inc. and may be used everywhere Visa debit cards are accepted.';

export const FinanceDashboard = observer(({componentId}: {componentId: string}) => {
  // The rest object cards gathers what the card panel needs: displayDebitCard, virtualCard and
  // customerToken. This hook has to run before the early return below, since React needs the same
  // hooks on each render.
  const {isFirstLoad, loadStatus, balance, authorizations, transactions, onShowAllPress, ...cards} =
    useFinanceDashboardViewController(componentId);

  // The full-page error is for a failure with nothing to show. If a balance is already known, even
  // 0, the screen stays up with the old figures, and the failed status goes down to the list and
  // the card panel. The comparison with undefined matters, as a plain falsy test would treat an
  // empty account as not loaded.
  if (loadStatus === 'failed' && balance === undefined) {
    return (
      <View style={styles.screen}>
        <EmptyState
          picture={unplugged}
          title="Your account could not be loaded"
          button={{text: 'Try again', onPress: loadBanking}}
        />
      </View>
    );
  }
  // The page itself scrolls, so the transactions list inside gets enableScroll false to avoid two
  // nested scrolling areas. An undefined balance that gets this far has not failed, and Balance
  // draws its placeholder.
  return (
    <ScrollView bounces={false} style={styles.screen}>
      <Balance cents={balance} isNew={isFirstLoad} />
      <View style={styles.body}>
        <View style={styles.head}>
          <PaperText accessibilityRole="header" style={Typography.display24}>
            Transactions
          </PaperText>
          <Pressable
            accessibilityRole="button"
            onPress={onShowAllPress}
            style={({pressed}) => [styles.all, pressed && styles.pressed]}
            testID={TestIds.FINANCE_DASHBOARD._SHOW_ALL_BUTTON}
          >
            <PaperText style={[Typography.emphasis16, styles.grey]}>Show all</PaperText>
            <Icon name="chevron-right-16" size={16} color={Colors.GREY._TWO} />
          </Pressable>
        </View>
        <TransactionsList
          authorizations={authorizations}
          transactions={transactions}
          status={loadStatus}
          onRetry={loadBanking}
          enableScroll={false}
        />

        {cards.displayDebitCard ? (
          <CardPanel card={cards.virtualCard} customerToken={cards.customerToken} status={loadStatus} />
        ) : null}

        <View style={styles.captions}>
          <Icon name="info-16" size={16} color={Colors.GREY._TWO} />
          <PaperText style={[Typography.caption12, styles.caption]}>{DISCLOSURE}</PaperText>
        </View>
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  body: {paddingTop: 14, paddingBottom: 32, paddingHorizontal: 16},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 6},
  all: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 44},
  pressed: {opacity: 0.6},
  grey: {color: Colors.GREY._TWO},
  captions: {flexDirection: 'row', gap: 8, marginTop: 32},
  caption: {flex: 1, color: Colors.GREY._TWO},
});
