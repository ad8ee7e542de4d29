/*
 * Decides which sheet of an invoice block is on the screen. One view state picks the sheet in the
 * switch below: the settings sheet moves to the others with `goto`, and these hand control back
 * through `onCloseFinish`. The default state ends the flow by unselecting the block in the web
 * page and telling the parent. Deleting has a state but no sheet here, since askToDeleteInvoice
 * asks the question.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {FlowController} from '@/model/controllers/FlowController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {ColorPickerActionSheet} from '../Colors/ColorPickerActionSheet';
import {colorOf} from '../colorOf';
import {CustomPaddingActionSheet} from '../Pages/CustomPaddingActionSheet';
import {SelectTemplateActionSheet} from '../Templates/SelectTemplateActionSheet';
import {useActionSheetManager} from '../useActionSheetManager';
import {askToDeleteInvoice} from './askToDeleteInvoice';
import {InvoiceSettingsActionSheet} from './Settings/InvoiceSettingsActionSheet';

type State = 'INVOICE' | 'TEMPLATE_PICKER' | 'CUSTOM_PADDING' | 'COLOR_PICKER' | 'DELETE_CONFIRMATION';

interface InvoiceActionSheetsProps {
  flowId: string;
  block: ReportedBlock;
  onMove(): void;
  onClose(): void;
}

/** For a new invoice, the list of templates opens first. */
export function InvoiceActionSheets({flowId, block, onMove, onClose}: InvoiceActionSheetsProps) {
  // `isBlockOverlayOn` chooses just the first sheet. Later moves go through `goto` and the close
  // handlers.
  const {viewState, goto, onCloseFinish, onCloseMain} = useActionSheetManager<State>({
    initialState: block.isBlockOverlayOn ? 'TEMPLATE_PICKER' : 'INVOICE',
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  useOnMount(() => {
    // Requests the templates on mount, before the member can ask for the picker. A block that
    // can't be deleted skips the request. The result isn't awaited, so the sheets don't wait for
    // it.
    if (!block.isDeleteDisabled) void FlowController.getReusableSmartFileTemplates(['invoice'], true);
  });
  // Takes no argument on purpose: whatever a sheet passes to its onClose would otherwise land in
  // the parameter of `onCloseFinish` that is `true` after a deletion.
  const goBack = () => onCloseFinish();

  switch (viewState) {
    case 'DEFAULT_STATE':
    // Rendering nothing takes the settings sheet away while the member answers the question.
    case 'DELETE_CONFIRMATION':
      return null;
    case 'CUSTOM_PADDING':
      return <CustomPaddingActionSheet block={block} onClose={goBack} />;
    case 'COLOR_PICKER':
      return (
        <ColorPickerActionSheet
          title="Background color"
          selectedColor={colorOf(block)}
          onSelectColor={color =>
            sendChange(block, {'styles.background_color': color, 'styles.background_color_opacity': 100})
          }
          onClose={goBack}
        />
      );
    case 'TEMPLATE_PICKER':
      return (
        <SelectTemplateActionSheet
          kind="invoice"
          flowId={flowId}
          block={block}
          onClose={() => {
            // The picker may be the first sheet, with no settings sheet before it, so the next
            // view is named before the close is finished.
            goto('INVOICE');
            onCloseFinish();
          }}
        />
      );
    case 'INVOICE':
      return (
        <InvoiceSettingsActionSheet
          block={block}
          onMove={onMove}
          onClose={onCloseMain}
          onPressTemplatePicker={() => goto('TEMPLATE_PICKER')}
          onPressCustomPadding={() => goto('CUSTOM_PADDING')}
          onPressColorPicker={() => goto('COLOR_PICKER')}
          onDelete={() => {
            goto('DELETE_CONFIRMATION');
            // After a deletion `onCloseFinish` gets `true`. If the invoice is kept, it's called
            // without an argument, just as when the padding or color sheet closes.
            void askToDeleteInvoice(flowId, block, {onDeleted: () => onCloseFinish(true), onKept: goBack});
          }}
        />
      );
  }
}
