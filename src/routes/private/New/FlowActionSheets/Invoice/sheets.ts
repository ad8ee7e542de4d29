import {TBlockType} from '@/constants/BlockEnums';
import {blockProps, builderSheet, notReady} from '../builderSheet';

/** Sheets of invoices and of what is paid. */
export const invoiceSheets = {
  views: {},
  blocks: {
    [TBlockType.InvoiceBlock]: builderSheet(notReady, blockProps),
    [TBlockType.InvoiceAppearance]: builderSheet(notReady, blockProps),
    [TBlockType.InvoiceHeader]: builderSheet(notReady, blockProps),
    [TBlockType.PaymentBlock]: builderSheet(notReady, ({flowId, block, event}) => ({
      flowId,
      block,
      onClose: event.onBlockClose,
    })),
  },
};
