import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {openInvoicePaymentSchedule} from './openInvoicePaymentSchedule';

/** Enough time for the page to scroll to the block. */
const BEFORE_SCHEDULE_MS = 500;

/** The block is read only after the wait, because the page may have reported changes to it. */
export function openSelectedSchedule(flowId: string, blockId: string) {
  const timer = setTimeout(() => {
    const {viewState, block} = SmartFileBuilderBridge.getSmartFileBuilderData(flowId);
    const isSelected = viewState === ViewState.BlockView && block?.block_id === blockId;
    if (isSelected) void openInvoicePaymentSchedule(flowId, block);
  }, BEFORE_SCHEDULE_MS);
  return () => clearTimeout(timer);
}
