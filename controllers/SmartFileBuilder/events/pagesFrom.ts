import type {PageMessage} from '@/bridge/handlePageMessage';
import type {ReportedPage} from '@/bridge/PageReports';

/** What a message tells of the file's pages, as the builder keeps it. */
export function pagesFrom(eventData: PageMessage['eventData']) {
  const pages: ReportedPage[] = eventData.pages ?? [];
  return {
    eventData,
    pages,
    selectedPage: pages.find(({page_id}) => page_id === eventData.selectedPage?.page_id) ?? null,
    // What was incomplete when the member wanted to publish has been mended.
    ...(pages.length && pages.every(({isValid}) => isValid) && {isFlowValidationCheckPassed: true}),
    isFlowContainInvoice: pages.some(page => page.isInvoiceContainerBlock),
    isFlowContainScheduler: pages.some(page => page.isScheduleContainerBlock),
  };
}
