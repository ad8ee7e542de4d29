/*
 * Runs the sheets of a contract block: template picker, settings, colour and padding. The manager
 * holds the current state, and each sheet either asks for another with `goto` or finishes its
 * closing. Colours are sent to the web page from here, while the padding sheet sends its own
 * changes.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {FlowController} from '@/model/controllers/FlowController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {ColorPickerActionSheet} from '../../Colors/ColorPickerActionSheet';
import {backgroundChange, colorOf} from '../../colorOf';
import {DEFAULT_STATE} from '../../sheetStack';
import {SelectTemplateActionSheet} from '../../Templates/SelectTemplateActionSheet';
import {useActionSheetManager} from '../../useActionSheetManager';
import {CustomPaddingActionSheet} from '../CustomPaddingActionSheet';
import {ContractDetailsActionSheetScreen} from './ContractDetailsActionSheetScreen';

/**
 * `flowId` is needed by the template picker alone; the other sheets work from `block`.
 */
interface ContractActionSheetsProps {
  flowId: string;
  block: ReportedBlock;
  onMove(): void;
  onClose(): void;
}

/** For a new contract, the member first chooses a template, or starts from blank. */
export function ContractActionSheets({flowId, block, onMove, onClose}: ContractActionSheetsProps) {
  // `isBlockOverlayOn` decides the first sheet: the template picker if it is set, otherwise the
  // settings.
  const {viewState, goto, onCloseFinish, onCloseMain} = useActionSheetManager<
    'CONTRACT' | 'TEMPLATE_PICKER' | 'CUSTOM_PADDING' | 'COLOR_PICKER'
  >({
    initialState: block.isBlockOverlayOn ? 'TEMPLATE_PICKER' : 'CONTRACT',
    // With no sheet left, the block is unselected in the web page before the parent hears of it.
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  // Requests the contract templates as soon as the group mounts, even if the settings come first,
  // so the request is already under way when the picker is opened later. `void` marks that the
  // result is not awaited.
  useOnMount(() => void FlowController.getReusableSmartFileTemplates(['contract'], true));

  // Names the settings as the next sheet before finishing the close. This way the picker leads
  // there both when it was opened from the settings and when it was the first sheet.
  const onCloseTemplatePicker = () => {
    goto('CONTRACT');
    onCloseFinish();
  };

  switch (viewState) {
    case DEFAULT_STATE:
      return null;
    case 'TEMPLATE_PICKER':
      return (
        <SelectTemplateActionSheet kind="contract" flowId={flowId} block={block} onClose={onCloseTemplatePicker} />
      );
    case 'CUSTOM_PADDING':
      return <CustomPaddingActionSheet block={block} onClose={() => onCloseFinish()} />;
    case 'COLOR_PICKER':
      return (
        <ColorPickerActionSheet
          title="Background color"
          selectedColor={colorOf(block)}
          onSelectColor={color => sendChange(block, backgroundChange(block, color))}
          onClose={() => onCloseFinish()}
        />
      );
    // Handles `CONTRACT`, the one declared state without a case of its own.
    default:
      return (
        <ContractDetailsActionSheetScreen
          block={block}
          onPressTemplatePicker={() => goto('TEMPLATE_PICKER')}
          onPressColorPicker={() => goto('COLOR_PICKER')}
          onPressCustomPadding={() => goto('CUSTOM_PADDING')}
          onMove={onMove}
          onClose={onCloseMain}
        />
      );
  }
}
