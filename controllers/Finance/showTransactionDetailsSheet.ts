/*
 * Opens a page sheet about one finance record and hands the whole record over as the `item` prop,
 * so the sheet starts from what the caller already holds.
 */
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {FinanceAuthorization, FinanceTransaction} from '@/stores/financeRecords';

/**
 * Either kind of record is accepted and nothing else tells them apart, so the sheet has to see
 * from `item` which one it got.
 */
export const showTransactionDetailsSheet = (item: FinanceAuthorization | FinanceTransaction) =>
  openModal({
    name: PrivateRoutes.TransactionDetailsSheet,
    passProps: {item},
    title: 'Transaction details',
    closeId: Screens.TOOLS.FINANCE.TRANSACTION_DETAILS_SHEET._CLOSE,
    testID: TestIds.TRANSACTION_DETAILS._CLOSE,
    closeColor: NewBrandColors._OFF_BLACK._ONE,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {background: {color: Colors.WHITE._THREE}},
    },
  });
