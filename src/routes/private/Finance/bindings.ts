/**
 * Maps screen names to functions that import a screen's module on demand and resolve to its
 * component. The imports sit inside functions, so building this table doesn't load the screens.
 */
export const financeBindings = {
  BankAccountValuePropositionScreen: {
    // The component is a named export, so `then` has to pick it from the module object. A renamed
    // export must be renamed here too.
    load: () => import('./BankAccount/ValuePropositionScreen').then(module => module.ValuePropositionScreen),
  },
  PaymentsFAQ: {
    load: () => import('./BankAccount/PaymentsFAQScreen').then(module => module.PaymentsFAQScreen),
  },
  BankAccountPrepareFewThingsScreen: {
    load: () => import('./BankAccount/PrepareFewThingsScreen').then(module => module.PrepareFewThingsScreen),
  },
  ExampleSS4FormScreen: {
    load: () => import('./BankAccount/ExampleSS4FormScreen').then(module => module.ExampleSS4FormScreen),
  },
  IdentifyBusinessTypeActionSheet: {
    load: () =>
      import('./BankAccount/IdentifyBusinessTypeActionSheet').then(module => module.IdentifyBusinessTypeActionSheet),
  },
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
  Payment: {
    // The key is the name of the entry and may differ from the component: `Payment` resolves to
    // `PaymentActionSheetScreen`.
    load: () => import('./Payment/PaymentActionSheetScreen').then(module => module.PaymentActionSheetScreen),
  },
} as const;
