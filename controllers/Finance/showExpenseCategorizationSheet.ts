import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Asks what the member has paid for with the company's card. */
export const showExpenseCategorizationSheet = (expenseData: Record<string, unknown>) =>
  openModal({
    name: PrivateRoutes.ExpenseCategorizationSheet,
    passProps: {expenseData},
    title: 'New expense',
    closeId: Screens.EXPENSE_CATEGORIZATION._CLOSE,
    options: {modalPresentationStyle: 'pageSheet'},
  });
