/*
 * Draws the sheet that belongs to the current step of working on one page. The step comes from
 * useSinglePageAreaViewController, which also supplies the callbacks that the sheets use to report
 * a choice. All the sheets share onCloseSheet, so it is the controller that handles a closed
 * sheet, not this component. The page is read from the props each time, so an updated page shows
 * in the open sheet.
 */
import {ColorPickerActionSheet} from '../../Colors/ColorPickerActionSheet';
import {colorOf} from '../../colorOf';
import {CantDeleteActionSheet} from '../../Messages/CantDeleteActionSheet';
import {ImagePickerActionSheet} from '../../Pictures/ImagePickerActionSheet';
import {DEFAULT_STATE} from '../../sheetStack';
import {PageRenameActionSheet} from '../Names/pageNameSheets';
import {PageOptionsActionSheet} from './PageOptionsActionSheet';
import {PageSettingsActionSheet} from './PageSettingsActionSheet';
import {type SinglePageAreaProps, useSinglePageAreaViewController} from './useSinglePageAreaViewController';

export function SinglePageArea(props: SinglePageAreaProps) {
  const {page} = props;
  const {viewState, onCloseSheet, ...area} = useSinglePageAreaViewController(props);
  switch (viewState) {
    // Nothing is drawn during PAGE_DELETE either, because the question is then an overlay that
    // askToDeletePage presents outside this component.
    case DEFAULT_STATE:
    case 'PAGE_DELETE':
      return null;
    case 'IMAGE_PICKER':
      return (
        <ImagePickerActionSheet
          selectedImage={page.background_image}
          imageOpacity={page.styles?.opacity || 100}
          onSelect={area.onSelectPageImage}
          onChangeOpacity={area.onChangeImageOpacity}
          onClose={onCloseSheet}
        />
      );
    case 'COLOR_PICKER':
      return (
        <ColorPickerActionSheet
          title="Background color"
          selectedColor={colorOf(page)}
          onSelectColor={area.onSelectPageColor}
          onClose={onCloseSheet}
        />
      );
    case 'PAGE_RENAME':
      return <PageRenameActionSheet page={page} onDone={area.onDonePageRename} onClose={onCloseSheet} />;
    case 'PAGE_SETTINGS':
      return (
        <PageSettingsActionSheet
          page={page}
          onPressPageColorPicker={area.onPressPageColorPicker}
          onPressPageImagePicker={area.onPressPageImagePicker}
          onClearImageSelection={area.onClearImageSelection}
          onClose={onCloseSheet}
        />
      );
    // A page with online payments is explained like an invoice page: isInvoice is true even if
    // only isPayContainerBlock is set.
    case 'CANT_DELETE_PAGE':
      return (
        <CantDeleteActionSheet
          data={{
            isPage: true,
            isContract: page.isContractContainerBlock,
            isInvoice: page.isInvoiceContainerBlock || page.isPayContainerBlock,
          }}
          onClose={onCloseSheet}
        />
      );
    // Only PAGE_OPTIONS is left for this branch. A state added to the controller without a case
    // here would show the options as well.
    default:
      return <PageOptionsActionSheet title={page.title} options={area.options} onClose={onCloseSheet} />;
  }
}
