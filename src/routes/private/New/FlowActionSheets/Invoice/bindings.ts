/**
 * Maps the names of the invoice sheets and their dialogs to loaders. Each `load` runs a dynamic
 * import when it is called, then picks one named export, so the promise resolves to the component
 * itself and not to its module. In every entry the key is the same as the name of the export, so a
 * renamed component needs a change in both places. `as const` keeps the keys and the component
 * types exact for code that looks up an entry.
 */
export const invoicesBindings = {
  InvoiceServiceTaxes: {
    load: () => import('./Items/InvoiceServiceTaxes').then(module => module.InvoiceServiceTaxes),
  },
  PaymentsActionSheet: {
    load: () => import('./PaymentList/PaymentsActionSheet').then(module => module.PaymentsActionSheet),
  },
  DisableDeletePaidPaymentActionSheet: {
    // Shares its module with the next two entries. The module is evaluated once, whichever of the
    // three is loaded first. This sheet passes no `event`, so neither its opening nor its closing
    // is tracked.
    load: () => import('../Messages/infoSheets').then(module => module.DisableDeletePaidPaymentActionSheet),
  },
  RequireAutopayActionSheet: {
    // Tracked as `enable_card_on_file_autopay`, with `_close` added to the name when the user taps
    // the button.
    load: () => import('../Messages/infoSheets').then(module => module.RequireAutopayActionSheet),
  },
  CardOnFileLearnMoreActionSheet: {
    // Tracked as `card_on_file_learn_more`, in the same way as the autopay sheet.
    load: () => import('../Messages/infoSheets').then(module => module.CardOnFileLearnMoreActionSheet),
  },
  StartFromBlankInvoiceActionSheet: {
    load: () =>
      import('./PaymentList/StartFromBlankInvoiceActionSheet').then(module => module.StartFromBlankInvoiceActionSheet),
  },
  PaymentScheduleTemplatesActionSheet: {
    load: () =>
      import('./PaymentList/PaymentScheduleTemplatesActionSheet').then(
        module => module.PaymentScheduleTemplatesActionSheet,
      ),
  },
  PaymentOptionsActionSheet: {
    load: () => import('./PaymentList/PaymentOptionsActionSheet').then(module => module.PaymentOptionsActionSheet),
  },
  PaymentReceiptActionSheet: {
    load: () => import('./PaymentList/PaymentReceiptActionSheet').then(module => module.PaymentReceiptActionSheet),
  },
  PaymentDueDateActionSheet: {
    load: () => import('./PaymentList/PaymentDueDateActionSheet').then(module => module.PaymentDueDateActionSheet),
  },
  CustomDateActionSheet: {
    // `DatePage` exports two sheets, one for this entry and one for the next. They stay separate
    // entries because a loader resolves to a single component.
    load: () => import('./PaymentList/DatePage').then(module => module.CustomDateActionSheet),
  },
  SmartDateActionSheet: {
    load: () => import('./PaymentList/DatePage').then(module => module.SmartDateActionSheet),
  },
  InvoiceServiceItems: {load: () => import('./Items/InvoiceServiceItems').then(module => module.InvoiceServiceItems)},
  InvoiceServiceItemsReorder: {
    load: () => import('./Items/InvoiceServiceItemsReorder').then(module => module.InvoiceServiceItemsReorder),
  },
  InvoiceSummaryEditTaxActionSheet: {
    load: () =>
      import('./Taxes/InvoiceSummaryEditTaxActionSheet').then(module => module.InvoiceSummaryEditTaxActionSheet),
  },
  InvoiceSummaryEditDiscountActionSheet: {
    load: () =>
      import('./Taxes/InvoiceSummaryEditDiscountActionSheet').then(
        module => module.InvoiceSummaryEditDiscountActionSheet,
      ),
  },
  DeleteConfirmation: {
    // Needs a `componentId` and a `data` object with its texts and `onDeletePressed`, since the
    // component has no defaults for them.
    load: () => import('../Messages/DeleteConfirmation').then(module => module.DeleteConfirmation),
  },
  InvoicePaymentSchedule: {
    load: () => import('./Payments/InvoicePaymentSchedule').then(module => module.InvoicePaymentSchedule),
  },
  InvoicePaymentItemOptions: {
    load: () => import('./Payments/InvoicePaymentItemOptions').then(module => module.InvoicePaymentItemOptions),
  },
  InvoicePaymentItemUndeletable: {
    load: () => import('./Payments/InvoicePaymentItemUndeletable').then(module => module.InvoicePaymentItemUndeletable),
  },
  InvoicePaymentItemMarkAsPaidOrRefunded: {
    load: () =>
      import('./Payments/InvoicePaymentItemMarkAsPaidOrRefunded').then(
        module => module.InvoicePaymentItemMarkAsPaidOrRefunded,
      ),
  },
  CantDeleteActionSheet: {
    // The component also works as one of the builder's own sheets. As an overlay it depends on its
    // `componentId` to dismiss itself.
    load: () => import('../Messages/CantDeleteActionSheet').then(module => module.CantDeleteActionSheet),
  },
  MorePaymentOptions: {
    load: () => import('./Payments/MorePaymentOptions').then(module => module.MorePaymentOptions),
  },
  SelectPaymentScheduleFromTemplate: {
    load: () =>
      import('./Payments/SelectPaymentScheduleFromTemplate').then(module => module.SelectPaymentScheduleFromTemplate),
  },
  PaymentScheduleEditAmount: {
    load: () => import('./Payments/PaymentScheduleEditAmount').then(module => module.PaymentScheduleEditAmount),
  },
  PaymentScheduleEditDueDate: {
    load: () => import('./Payments/PaymentScheduleEditDueDate').then(module => module.PaymentScheduleEditDueDate),
  },
  MilestonePaymentDetails: {
    load: () => import('./Payments/MilestonePaymentDetails').then(module => module.MilestonePaymentDetails),
  },
  ViewPaymentReceipt: {
    load: () => import('./Payments/ViewPaymentReceipt').then(module => module.ViewPaymentReceipt),
  },
  ViewPaymentDetails: {
    load: () => import('./Payments/ViewPaymentDetails').then(module => module.ViewPaymentDetails),
  },
  UndoMAP: {
    load: () => import('./Payments/UndoMAP').then(module => module.UndoMAP),
  },
} as const;
