/*
 * Opens a sheet for a new card expense from the data of a push message. The message is first
 * turned into a typed record, which the sheet gets as its `expenseData` prop, so the screen does
 * not have to deal with the raw message.
 */
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {type NotificationData, textOf} from '@/controllers/Notifications/notificationData';
import type {Cents} from '@/core/common/money';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export type Expense = {
  authorizationId: string;
  /**
   * Passed on as the text from the message; it is not parsed or checked here.
   */
  date: string;
  /** Missing if the push message has no valid amount. */
  amount?: Cents;
  currency: string;
  cardLast4Digits: string;
  vendor: string;
  category: string;
};

/** Push messages contain numbers as strings. */
function readExpense(data: NotificationData): Expense {
  // Number('') is 0, so an empty amount is replaced with NaN first and does not look like a free
  // purchase. '1250' gives 1250, '0' stays 0 because it is a non-empty string, and 'abc' gives
  // NaN, which becomes undefined below.
  const amount = Number(textOf(data, 'amount') || Number.NaN);
  return {
    authorizationId: textOf(data, 'authorizationId'),
    date: textOf(data, 'date'),
    amount: Number.isFinite(amount) ? (amount as Cents) : undefined,
    currency: textOf(data, 'currency'),
    cardLast4Digits: textOf(data, 'cardLast4Digits'),
    vendor: textOf(data, 'vendor'),
    category: textOf(data, 'category'),
  };
}

/**
 * Being async, it reports an error while reading the message as a rejected promise and does not
 * throw at the caller.
 */
export const showExpenseCategorizationSheet = async (data: NotificationData) =>
  openModal({
    name: PrivateRoutes.ExpenseCategorizationSheet,
    passProps: {expenseData: readExpense(data)},
    title: 'New expense',
    closeId: Screens.EXPENSE_CATEGORIZATION._CLOSE,
    testID: TestIds.EXPENSE_CATEGORIZATION._CLOSE_BUTTON,
    closeColor: NewBrandColors._OFF_BLACK._ONE,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {elevation: 0, background: {color: Colors.WHITE._THREE}},
    },
  });
