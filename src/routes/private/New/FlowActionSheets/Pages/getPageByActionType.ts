import type {ReportedPage} from '@/bridge/PageReports';

export type PageFlag =
  | 'isInvoiceContainerBlock'
  | 'isPayContainerBlock'
  | 'isServiceSelectionContainerBlock'
  | 'isContractContainerBlock'
  | 'isScheduleContainerBlock';

/** Returns the first page that contains a block of this kind. */
export const getPageByActionType = (pages: readonly ReportedPage[], flag: PageFlag) => pages.find(page => page[flag]);

/** Whether clients have to pay before they can book a session. */
export function doesSchedulerRequirePayment(pages: readonly ReportedPage[]) {
  const scheduler = getPageByActionType(pages, 'isScheduleContainerBlock');
  return !!scheduler?.isSchedulePageIsDefault && !!scheduler.isSchedulePageIsRequireToPay;
}
