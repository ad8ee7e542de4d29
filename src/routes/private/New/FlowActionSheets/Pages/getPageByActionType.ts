import type {ReportedPage} from '@/bridge/PageReports';

export type PageFlag =
  | 'isInvoiceContainerBlock'
  | 'isPayContainerBlock'
  | 'isServiceSelectionContainerBlock'
  | 'isContractContainerBlock'
  | 'isScheduleContainerBlock';

/** The first page that holds such a block. */
export const getPageByActionType = (pages: readonly ReportedPage[], flag: PageFlag) => pages.find(page => page[flag]);

/** A session can be booked only with a payment. */
export function doesSchedulerRequirePayment(pages: readonly ReportedPage[]) {
  const scheduler = getPageByActionType(pages, 'isScheduleContainerBlock');
  return !!scheduler?.isSchedulePageIsDefault && !!scheduler.isSchedulePageIsRequireToPay;
}
