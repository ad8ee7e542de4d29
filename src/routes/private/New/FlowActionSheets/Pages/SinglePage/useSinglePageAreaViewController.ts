/*
 * Decides which sheet is open for one page and carries out what the member chooses there. It
 * starts with the options, and goto leads on to the settings, the pickers, renaming or deletion;
 * the caller's onClose runs when the sheet manager reaches its default state. Most edits go
 * through changePage, while the background image has a pending change and a command of its own.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage, ReportedPicture} from '@/bridge/PageReports';
import {addPendingChange} from '@/bridge/pendingChanges';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {backgroundChange} from '../../colorOf';
import {showError} from '../../Messages/showError';
import {trackAction} from '../../track';
import {useActionSheetManager} from '../../useActionSheetManager';
import {changePage} from '../changePage';
import {askToDeletePage} from './askToDeletePage';
import {duplicatePage} from './duplicatePage';

type Sheet =
  | 'PAGE_OPTIONS'
  | 'PAGE_SETTINGS'
  | 'PAGE_RENAME'
  | 'PAGE_DELETE'
  | 'COLOR_PICKER'
  | 'IMAGE_PICKER'
  | 'CANT_DELETE_PAGE';

export interface SinglePageAreaProps {
  page: ReportedPage;
  pages: readonly ReportedPage[];
  onClose(): void;
}

export function useSinglePageAreaViewController({page, pages, onClose}: SinglePageAreaProps) {
  const {viewState, goto, onCloseFinish} = useActionSheetManager<Sheet>({
    initialState: 'PAGE_OPTIONS',
    onDefaultState: onClose,
  });
  // Also fades the color of “Delete page”. The option can still be pressed, so that the member
  // learns why it is refused.
  const isOnlyPage = pages.length < 2;

  // Called without an image, it clears the background: undefined becomes null in both the pending
  // change and the command. The command addresses the page by its root_block_id, not by page_id.
  const selectImage = (image?: ReportedPicture) => {
    addPendingChange(page, {background_image: image ?? null});
    injectJavaScript(FlowBuilderCommands.updatePageBackgroundImg(page.root_block_id, image ?? null));
  };

  const onPressDeletePage = () => {
    trackAction('delete_page');
    if (isOnlyPage) {
      return showError({
        title: `Sorry, you can’t delete the only page in this ${EntityUINames.FILE_SINGLE}`,
        text: 'Add a new page and then delete this one.',
      });
    }
    // Comes after the check for the only page, so a single page that is also marked as not
    // deletable gets the error above instead of this sheet.
    if (page.isDeleteDisabled) return goto('CANT_DELETE_PAGE');
    // PAGE_DELETE has no sheet of its own; it holds the place while the overlay asks. The
    // callbacks of the overlay then finish this state, with true once the deletion has been sent.
    goto('PAGE_DELETE');
    askToDeletePage(page, pages, {onDeleted: () => onCloseFinish(true), onClose: () => onCloseFinish()});
  };

  return {
    viewState,
    // Wrapped so that whatever a sheet passes to its close callback can't end up as the flag of
    // onCloseFinish.
    onCloseSheet: () => onCloseFinish(),
    options: [
      {label: 'Page settings', icon: 'settings', color: Colors.GREY._TWO, onPress: () => goto('PAGE_SETTINGS')},
      {label: 'Duplicate page', icon: 'copy', color: Colors.GREY._TWO, onPress: () => duplicatePage(page)},
      {label: 'Rename page', icon: 'edit', color: Colors.GREY._TWO, onPress: () => goto('PAGE_RENAME')},
      {
        label: 'Delete page',
        icon: 'trash',
        color: isOnlyPage ? Colors._QUILLNEST_RED_OPACITY_40 : Colors._QUILLNEST_RED,
        onPress: onPressDeletePage,
      },
    ],

    onPressPageColorPicker: () => goto('COLOR_PICKER'),
    onPressPageImagePicker: () => goto('IMAGE_PICKER'),
    onDonePageRename: (title: string) => changePage(page, {title}),

    onSelectPageColor: (color: string) => changePage(page, backgroundChange(page, color)),
    onSelectPageImage: selectImage,
    onClearImageSelection: () => selectImage(),
    // styles.opacity belongs to the image; the color has a separate field,
    // styles.background_color_opacity.
    onChangeImageOpacity: (opacity: number) => changePage(page, {'styles.opacity': opacity}),
  };
}
