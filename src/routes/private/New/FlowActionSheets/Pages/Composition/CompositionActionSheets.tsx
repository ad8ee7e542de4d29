/*
 * Chooses which sheet of a layout block is on screen. The controller hook owns the current state
 * and the handlers, and this component maps each state to one sheet. The sheets read their values
 * from `block`, so a newly reported block reaches whichever one is open.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {ColorPickerActionSheet} from '../../Colors/ColorPickerActionSheet';
import {colorOf} from '../../colorOf';
import {ImagePickerActionSheet} from '../../Pictures/ImagePickerActionSheet';
import {DEFAULT_STATE} from '../../sheetStack';
import {CustomPaddingActionSheet} from '../CustomPaddingActionSheet';
import {AddComposition} from './AddComposition';
import {CompositionActionSheet} from './CompositionActionSheet';
import {useCompositionActionSheetsViewController} from './useCompositionActionSheetsViewController';

/**
 * The opacity given to the image picker when the block reports none.
 */
const WHOLE = 100;

interface CompositionActionSheetsProps {
  block: ReportedBlock;
  onMove(): void;
  onClose(): void;
}

export function CompositionActionSheets({block, onMove, onClose}: CompositionActionSheetsProps) {
  // Called before the switch, so the hook also runs when nothing is shown.
  const group = useCompositionActionSheetsViewController({block, onClose});
  switch (group.viewState) {
    // No sheet is left to show; the hook has its own callback for this state, which unselects the
    // block.
    case DEFAULT_STATE:
      return null;
    case 'ADD_COMPOSITION':
      return <AddComposition onDone={group.onDoneAddComposition} onClose={group.onCloseAddComposition} />;
    case 'COLOR_PICKER':
      return (
        <ColorPickerActionSheet
          title="Background color"
          selectedColor={colorOf(block)}
          onSelectColor={group.onSelectColor}
          onClose={group.onCloseInner}
        />
      );
    case 'IMAGE_PICKER':
      return (
        <ImagePickerActionSheet
          selectedImage={block.background_image}
          imageOpacity={block.styles?.opacity || WHOLE}
          onSelect={group.onSelectBackgroundImage}
          onChangeOpacity={group.onChangeImageOpacity}
          onClose={group.onCloseInner}
        />
      );
    // Sends its changes to the web page itself, so it needs nothing from the group but the way
    // back.
    case 'CUSTOM_PADDING':
      return <CustomPaddingActionSheet block={block} onClose={group.onCloseInner} />;
    // Of the states the hook declares, just `COMPOSITION` is left for this branch.
    default:
      return (
        <CompositionActionSheet
          block={block}
          onMove={onMove}
          onPressColorPicker={group.onPressColorPicker}
          onPressCustomPadding={group.onPressCustomPadding}
          onPressBackgroundImagePicker={group.onPressBackgroundImagePicker}
          onClearImageSelection={group.onClearImageSelection}
          onClose={group.onCloseComposition}
        />
      );
  }
}
