/*
 * Finds pages by the flags that tell what they contain; the first match in list order is used, and
 * undefined means that no page has the flag.
 */
import type {ReportedPage} from '@/bridge/PageReports';

export type PageFlag =
  | 'isInvoiceContainerBlock'
  | 'isPayContainerBlock'
  | 'isServiceSelectionContainerBlock'
  | 'isContractContainerBlock'
  | 'isScheduleContainerBlock';

export const getPageByActionType = (pages: readonly ReportedPage[], flag: PageFlag) => pages.find(page => page[flag]);

/**
 * Both flags must be set on the same scheduler page; without a scheduler the answer is false.
 */
export function doesSchedulerRequirePayment(pages: readonly ReportedPage[]) {
  const scheduler = getPageByActionType(pages, 'isScheduleContainerBlock');
  return !!scheduler?.isSchedulePageIsDefault && !!scheduler.isSchedulePageIsRequireToPay;
}
