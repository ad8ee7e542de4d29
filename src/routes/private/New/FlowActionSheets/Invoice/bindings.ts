import {notReady} from '@/src/routes/Binding';

export const invoicesBindings = {
  InvoiceServiceTaxes: {load: notReady, hasGestureRoot: true},
  PaymentsActionSheet: {load: notReady, hasGestureRoot: true},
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
  StartFromBlankInvoiceActionSheet: {load: notReady, hasGestureRoot: true},
  PaymentScheduleTemplatesActionSheet: {load: notReady, hasGestureRoot: true},
  PaymentOptionsActionSheet: {load: notReady, hasGestureRoot: true},
  PaymentReceiptActionSheet: {load: notReady, hasGestureRoot: true},
  PaymentDueDateActionSheet: {load: notReady, hasGestureRoot: true},
  CustomDateActionSheet: {load: notReady, hasGestureRoot: true},
  SmartDateActionSheet: {load: notReady, hasGestureRoot: true},
  InvoiceServiceItems: {load: notReady},
  InvoiceServiceItemsReorder: {load: notReady},
  InvoiceSummaryEditTaxActionSheet: {load: notReady},
  InvoiceSummaryEditDiscountActionSheet: {load: notReady},
  DeleteConfirmation: {
    load: () => import('../Messages/DeleteConfirmation').then(module => module.DeleteConfirmation),
    hasGestureRoot: true,
  },
  InvoicePaymentSchedule: {load: notReady},
  InvoicePaymentItemOptions: {load: notReady, hasGestureRoot: true},
  InvoicePaymentItemUndeletable: {load: notReady, hasGestureRoot: true},
  InvoicePaymentItemMarkAsPaidOrRefunded: {load: notReady, hasGestureRoot: true},
  CantDeleteActionSheet: {
    load: () => import('../Messages/CantDeleteActionSheet').then(module => module.CantDeleteActionSheet),
    hasGestureRoot: true,
  },
  MorePaymentOptions: {load: notReady, hasGestureRoot: true},
  SelectPaymentScheduleFromTemplate: {load: notReady, hasGestureRoot: true},
  PaymentScheduleEditAmount: {load: notReady, hasGestureRoot: true},
  PaymentScheduleEditDueDate: {load: notReady, hasGestureRoot: true},
  MilestonePaymentDetails: {load: notReady, hasGestureRoot: true},
  ViewPaymentReceipt: {load: notReady, hasGestureRoot: true},
  ViewPaymentDetails: {load: notReady, hasGestureRoot: true},
  UndoMAP: {load: notReady, hasGestureRoot: true},
} as const;
