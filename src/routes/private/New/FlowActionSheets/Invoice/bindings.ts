export const invoicesBindings = {
  InvoiceServiceTaxes: {
    load: () => import('./Items/InvoiceServiceTaxes').then(module => module.InvoiceServiceTaxes),
    hasGestureRoot: true,
  },
  PaymentsActionSheet: {
    load: () => import('./PaymentList/PaymentsActionSheet').then(module => module.PaymentsActionSheet),
    hasGestureRoot: true,
  },
  DisableDeletePaidPaymentActionSheet: {
    load: () => import('../Messages/infoSheets').then(module => module.DisableDeletePaidPaymentActionSheet),
    hasGestureRoot: true,
  },
  RequireAutopayActionSheet: {
    load: () => import('../Messages/infoSheets').then(module => module.RequireAutopayActionSheet),
    hasGestureRoot: true,
  },
  CardOnFileLearnMoreActionSheet: {
    load: () => import('../Messages/infoSheets').then(module => module.CardOnFileLearnMoreActionSheet),
    hasGestureRoot: true,
  },
  StartFromBlankInvoiceActionSheet: {
    load: () =>
      import('./PaymentList/StartFromBlankInvoiceActionSheet').then(module => module.StartFromBlankInvoiceActionSheet),
    hasGestureRoot: true,
  },
  PaymentScheduleTemplatesActionSheet: {
    load: () =>
      import('./PaymentList/PaymentScheduleTemplatesActionSheet').then(
        module => module.PaymentScheduleTemplatesActionSheet,
      ),
    hasGestureRoot: true,
  },
  PaymentOptionsActionSheet: {
    load: () => import('./PaymentList/PaymentOptionsActionSheet').then(module => module.PaymentOptionsActionSheet),
    hasGestureRoot: true,
  },
  PaymentReceiptActionSheet: {
    load: () => import('./PaymentList/PaymentReceiptActionSheet').then(module => module.PaymentReceiptActionSheet),
    hasGestureRoot: true,
  },
  PaymentDueDateActionSheet: {
    load: () => import('./PaymentList/PaymentDueDateActionSheet').then(module => module.PaymentDueDateActionSheet),
    hasGestureRoot: true,
  },
  CustomDateActionSheet: {
    load: () => import('./PaymentList/DatePage').then(module => module.CustomDateActionSheet),
    hasGestureRoot: true,
  },
  SmartDateActionSheet: {
    load: () => import('./PaymentList/DatePage').then(module => module.SmartDateActionSheet),
    hasGestureRoot: true,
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
    load: () => import('../Messages/DeleteConfirmation').then(module => module.DeleteConfirmation),
    hasGestureRoot: true,
  },
  InvoicePaymentSchedule: {
    load: () => import('./Payments/InvoicePaymentSchedule').then(module => module.InvoicePaymentSchedule),
  },
  InvoicePaymentItemOptions: {
    load: () => import('./Payments/InvoicePaymentItemOptions').then(module => module.InvoicePaymentItemOptions),
    hasGestureRoot: true,
  },
  InvoicePaymentItemUndeletable: {
    load: () => import('./Payments/InvoicePaymentItemUndeletable').then(module => module.InvoicePaymentItemUndeletable),
    hasGestureRoot: true,
  },
  InvoicePaymentItemMarkAsPaidOrRefunded: {
    load: () =>
      import('./Payments/InvoicePaymentItemMarkAsPaidOrRefunded').then(
        module => module.InvoicePaymentItemMarkAsPaidOrRefunded,
      ),
    hasGestureRoot: true,
  },
  CantDeleteActionSheet: {
    load: () => import('../Messages/CantDeleteActionSheet').then(module => module.CantDeleteActionSheet),
    hasGestureRoot: true,
  },
  MorePaymentOptions: {
    load: () => import('./Payments/MorePaymentOptions').then(module => module.MorePaymentOptions),
    hasGestureRoot: true,
  },
  SelectPaymentScheduleFromTemplate: {
    load: () =>
      import('./Payments/SelectPaymentScheduleFromTemplate').then(module => module.SelectPaymentScheduleFromTemplate),
    hasGestureRoot: true,
  },
  PaymentScheduleEditAmount: {
    load: () => import('./Payments/PaymentScheduleEditAmount').then(module => module.PaymentScheduleEditAmount),
    hasGestureRoot: true,
  },
  PaymentScheduleEditDueDate: {
    load: () => import('./Payments/PaymentScheduleEditDueDate').then(module => module.PaymentScheduleEditDueDate),
    hasGestureRoot: true,
  },
  MilestonePaymentDetails: {
    load: () => import('./Payments/MilestonePaymentDetails').then(module => module.MilestonePaymentDetails),
    hasGestureRoot: true,
  },
  ViewPaymentReceipt: {
    load: () => import('./Payments/ViewPaymentReceipt').then(module => module.ViewPaymentReceipt),
    hasGestureRoot: true,
  },
  ViewPaymentDetails: {
    load: () => import('./Payments/ViewPaymentDetails').then(module => module.ViewPaymentDetails),
    hasGestureRoot: true,
  },
  UndoMAP: {
    load: () => import('./Payments/UndoMAP').then(module => module.UndoMAP),
    hasGestureRoot: true,
  },
} as const;
