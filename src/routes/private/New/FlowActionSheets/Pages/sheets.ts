import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {type BuilderSheetContext, blockProps, builderSheet, notReady} from '../builderSheet';

const pagesProps = ({flowId, builder: {pages, selectedPage}}: BuilderSheetContext) => ({flowId, pages, selectedPage});

/** Sheets of pages, pictures, layouts and contracts. */
export const pageSheets = {
  views: {
    [ViewState.PageSelect]: builderSheet(notReady, pagesProps),
    [ViewState.ImageLibrary]: builderSheet(notReady, ({block, event}) => ({
      selectedItemId: block.image?._id,
      onClose: event.onActionSheetClose,
      onPress: event.onImageSelected,
      onCloseImagePickerWithoutSelecting: event.onCloseImagePickerWithoutSelecting,
    })),
  },
  blocks: {
    [TBlockType.NavigationBlock]: builderSheet(notReady, pagesProps),
    [TBlockType.CompositionBlock]: builderSheet(
      () => import('./Composition/CompositionActionSheets').then(module => module.CompositionActionSheets),
      blockProps,
    ),
    [TBlockType.DividerBlock]: builderSheet(notReady, blockProps),
    [TBlockType.ContractBlock]: builderSheet(notReady, blockProps),
    [TBlockType.SignatureBlock]: builderSheet(notReady, ({flowId, block, event}) => ({
      flowId,
      block,
      signature: block.signature,
      blockId: block.block_id,
      onClose: event.onBlockClose,
    })),
    [TBlockType.ContractHtmlBlock]: builderSheet(notReady, ({flowId, block, builder}) => ({
      flowId,
      block,
      isFlowContainInvoice: builder.isFlowContainInvoice,
    })),
  },
};
