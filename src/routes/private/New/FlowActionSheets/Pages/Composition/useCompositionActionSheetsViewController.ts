/*
 * Holds the navigation between the sheets of a layout block and the changes they send. `goto`
 * names the next sheet, and the close handlers complete the move.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock, ReportedPicture} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {backgroundChange} from '../../colorOf';
import {useActionSheetManager} from '../../useActionSheetManager';

interface CompositionGroup {
  block: ReportedBlock;
  onClose(): void;
}

type Sheet = 'ADD_COMPOSITION' | 'COMPOSITION' | 'COLOR_PICKER' | 'IMAGE_PICKER' | 'CUSTOM_PADDING';

/** For a new layout, the member first chooses its type. Each change is sent to the web page at once. */
export function useCompositionActionSheetsViewController({block, onClose}: CompositionGroup) {
  const {block_id, composition_type, isMultiStageFinished} = block;
  // Both conditions are needed: a `default` block whose stages are finished opens its settings, as
  // does a block of type `Splash`.
  const isNew = composition_type === 'default' && !isMultiStageFinished;
  const {viewState, goto, onCloseFinish, onCloseMain} = useActionSheetManager<Sheet>({
    initialState: isNew ? 'ADD_COMPOSITION' : 'COMPOSITION',
    // Runs when the group has no sheet left: the web page drops its selection before the parent is
    // told.
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  // Without an image it sends an empty object, which is how the background is cleared.
  const selectImage = (image?: ReportedPicture) => sendChange(block, {background_image: image ?? {}});

  return {
    viewState,
    onPressColorPicker: () => goto('COLOR_PICKER'),
    onPressCustomPadding: () => goto('CUSTOM_PADDING'),
    onPressBackgroundImagePicker: () => goto('IMAGE_PICKER'),
    onCloseComposition: onCloseMain,
    // The wrapper keeps arguments of the sheet's callback away from `onCloseFinish`.
    onCloseInner: () => onCloseFinish(),

    onDoneAddComposition: () => goto('COMPOSITION'),
    // Finalizes the layout when the type sheet closes, before the manager finishes the move.
    onCloseAddComposition() {
      injectJavaScript(FlowBuilderCommands.finalizeSelectCompositionLayout(block_id));
      onCloseFinish();
    },

    onSelectColor: (color: string) => sendChange(block, backgroundChange(block, color)),
    onSelectBackgroundImage: selectImage,
    onClearImageSelection: () => selectImage(),
    onChangeImageOpacity: (opacity: number) => sendChange(block, {'styles.opacity': opacity}),
  };
}
