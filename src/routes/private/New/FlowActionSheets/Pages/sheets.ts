import {withPendingChanges} from '@/bridge/pendingChanges';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {blockProps, builderSheet} from '../builderSheet';

/**
 * When the member taps the navigation bar, the web page first reports the selected block, and then the list of pages.
 * Both open this sheet. It has to be the same constant, or the second report would reset the sheet.
 */
export const pagesSheet = builderSheet(
  () => import('./PagesActionSheets').then(module => module.PagesActionSheets),
  ({flowId, builder: {pages, selectedPage}}) => ({flowId, pages: pages.map(withPendingChanges), selectedPage}),
);

export const pageSheets = {
  views: {
    [ViewState.PageSelect]: pagesSheet,
    [ViewState.ImageLibrary]: builderSheet(
      () => import('../Pictures/PhotoLibraryPicker').then(module => module.PhotoLibraryPicker),
      ({block, event}) => ({
        selectedItemId: block.image?._id,
        onPress: event.onImageSelected,
        onClose: event.onImageLibraryClose,
      }),
    ),
  },
  blocks: {
    [TBlockType.NavigationBlock]: pagesSheet,
    [TBlockType.CompositionBlock]: builderSheet(
      () => import('./Composition/CompositionActionSheets').then(module => module.CompositionActionSheets),
      blockProps,
    ),
    [TBlockType.DividerBlock]: builderSheet(
      () => import('./Divider/DividerActionSheets').then(module => module.DividerActionSheets),
      blockProps,
    ),
    [TBlockType.ContractBlock]: builderSheet(
      () => import('./Contract/ContractActionSheets').then(module => module.ContractActionSheets),
      blockProps,
    ),
    [TBlockType.SignatureBlock]: builderSheet(
      () => import('./Signature/SignaturesActionSheets').then(module => module.SignaturesActionSheets),
      ({flowId, block, event}) => ({flowId, block, onClose: event.onBlockClose}),
    ),
    [TBlockType.ContractHtmlBlock]: builderSheet(
      () => import('./Contract/TextFieldActions').then(module => module.TextFieldActions),
      ({block, builder: {pages, isFlowContainInvoice}}) => ({block, pages, isFlowContainInvoice}),
    ),
  },
};
