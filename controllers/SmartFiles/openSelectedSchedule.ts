import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {openInvoicePaymentSchedule} from './openInvoicePaymentSchedule';

/** The page scrolls to the block first. */
const BEFORE_SCHEDULE_MS = 500;

/** Opens the payments, unless something else is selected by then. The page may report changes of them meanwhile. */
export function openSelectedSchedule(flowId: string, blockId: string) {
  const timer = setTimeout(() => {
    const {viewState, block} = SmartFileBuilderBridge.getSmartFileBuilderData(flowId);
    const isSelected = viewState === ViewState.BlockView && block?.block_id === blockId;
    if (isSelected) void openInvoicePaymentSchedule(flowId, block);
  }, BEFORE_SCHEDULE_MS);
  return () => clearTimeout(timer);
}
