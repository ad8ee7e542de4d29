/*
 * Maps the names of the banking screens and sheets to their loaders. Where `load` contains an
 * `import()`, the module is fetched when `load` is called, and the promise resolves to one named
 * export of it. The other entries share the imported loaders `notReady` and `nothing`.
 */
import {nothing, notReady} from '@/src/routes/Binding';

export const bankingBindings = {
  BankAccountValuePropositionScreen: {load: notReady},
  PaymentsFAQ: {load: notReady, hasGestureRoot: true},
  BankAccountPrepareFewThingsScreen: {load: notReady},
  ExampleSS4FormScreen: {load: notReady, hasGestureRoot: true},
  IdentifyBusinessTypeActionSheet: {load: notReady, hasGestureRoot: true},
  ExpenseCategorizationSheet: {
    load: () =>
      import('./ExpenseCategorization/ExpenseCategorizationSheet').then(module => module.ExpenseCategorizationSheet),
  },
  FinanceDashboard: {
    load: () => import('./Dashboard/FinanceDashboard').then(module => module.FinanceDashboard),
  },
  FinanceTransactionsFeed: {
    load: () => import('./Transactions/FinanceTransactionsFeed').then(module => module.FinanceTransactionsFeed),
  },
  TransactionDetailsSheet: {
    load: () => import('./TransactionDetails/TransactionDetailsSheet').then(module => module.TransactionDetailsSheet),
  },
  Payment: {load: nothing, hasGestureRoot: true},
} as const;
