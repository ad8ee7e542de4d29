/*
 * Derives the builder's fields about pages from one message of the page.
 */
import type {PageMessage} from '@/bridge/handlePageMessage';
import type {ReportedPage} from '@/bridge/PageReports';

export function pagesFrom(eventData: PageMessage['eventData']) {
  // A missing list counts as empty. The length check below matters then, because every() is true
  // for an empty list and would mark the file as valid.
  const pages: ReportedPage[] = eventData.pages ?? [];
  return {
    eventData,
    pages,
    selectedPage: pages.find(({page_id}) => page_id === eventData.selectedPage?.page_id) ?? null,
    // If all pages are valid now, the warning about missing parts disappears.
    ...(pages.length && pages.every(({isValid}) => isValid) && {isFlowValidationCheckPassed: true}),
    isFlowContainInvoice: pages.some(page => page.isInvoiceContainerBlock),
    isFlowContainScheduler: pages.some(page => page.isScheduleContainerBlock),
  };
}
