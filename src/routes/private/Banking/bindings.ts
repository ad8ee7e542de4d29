import {nothing, notReady} from '@/src/routes/Binding';

export const bankingBindings = {
  BankAccountValuePropositionScreen: {load: notReady},
  PaymentsFAQ: {load: notReady, hasGestureRoot: true},
  BankAccountPrepareFewThingsScreen: {load: notReady},
  ExampleSS4FormScreen: {load: notReady, hasGestureRoot: true},
  IdentifyBusinessTypeActionSheet: {load: notReady, hasGestureRoot: true},
  ExpenseCategorizationSheet: {load: notReady},
  FinanceDashboard: {load: notReady},
  FinanceTransactionsFeed: {load: notReady},
  TransactionDetailsSheet: {load: notReady},
  Payment: {load: nothing, hasGestureRoot: true},
} as const;
