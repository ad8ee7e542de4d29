/*
 * Connects four invoice block types to the sheets that open for them. Each entry pairs a lazy
 * import with a function that turns the builder's context into the sheet's props.
 */
import {TBlockType} from '@/constants/BlockEnums';
import {type BuilderSheetContext, blockProps, builderSheet} from '../builderSheet';

/**
 * The sheet's `onClose` is the builder's `onBlockClose`, so closing the sheet is reported to the
 * builder directly.
 */
const plainProps = ({flowId, block, event}: BuilderSheetContext) => ({flowId, block, onClose: event.onBlockClose});

export const invoiceSheets = {
  views: {},
  blocks: {
    [TBlockType.InvoiceBlock]: builderSheet(
      () => import('./InvoiceActionSheets').then(module => module.InvoiceActionSheets),
      blockProps,
    ),
    [TBlockType.InvoiceAppearance]: builderSheet(
      () => import('./Taxes/InvoiceAppearanceActionSheets').then(module => module.InvoiceAppearanceActionSheets),
      plainProps,
    ),
    [TBlockType.InvoiceHeader]: builderSheet(
      () => import('./Header/InvoiceHeaderActionSheet').then(module => module.InvoiceHeaderActionSheet),
      plainProps,
    ),
    [TBlockType.PaymentBlock]: builderSheet(
      () => import('./Payment/PaymentActionSheets').then(module => module.PaymentActionSheets),
      plainProps,
    ),
  },
};
