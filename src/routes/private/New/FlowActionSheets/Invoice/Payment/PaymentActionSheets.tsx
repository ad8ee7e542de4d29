/*
 * Shows the payment settings of a block and leads from there to the question whether to delete it.
 * The view state decides what is rendered: in 'DeleteConfirmation' this component renders nothing,
 * because `askToDeleteInvoice` takes over. `onDefaultState` unselects the block in the web page
 * before it tells the owner that the flow is closed.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useActionSheetManager} from '../../useActionSheetManager';
import {useTrackLoad} from '../../useTrackLoad';
import {askToDeleteInvoice} from '../askToDeleteInvoice';
import {PaymentOptions} from './PaymentOptions';

interface PaymentActionSheetsProps {
  flowId: string;
  block: ReportedBlock;
  onClose(): void;
}

export function PaymentActionSheets({flowId, block, onClose}: PaymentActionSheetsProps) {
  const {viewState, goto, onCloseFinish, onCloseMain} = useActionSheetManager<'Payment' | 'DeleteConfirmation'>({
    initialState: 'Payment',
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  // If deletion is disabled, only a message opens and the view state stays 'Payment', so no
  // question is asked.
  const onDelete = () => {
    if (block.chargeBlock.isDeleteDisabled) {
      const screen = PrivateRoutes.DisableDeletePaidPaymentActionSheet;
      return void ActionSheetPresenter.showActionSheetOverlay({screen});
    }
    goto('DeleteConfirmation');
    // Both answers end the flow through `onCloseFinish`, but only a real deletion passes `true`.
    void askToDeleteInvoice(flowId, block, {onDeleted: () => onCloseFinish(true), onKept: () => onCloseFinish()});
  };
  return viewState === 'Payment' ? (
    <PaymentActionSheet block={block} onDelete={onDelete} onClose={onCloseMain} />
  ) : null;
}

interface PaymentActionSheetProps {
  block: ReportedBlock;
  /** Opens the next question or message. This sheet then closes. */
  onDelete(): void;
  onClose(): void;
}

function PaymentActionSheet({block, onDelete, onClose}: PaymentActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  useTrackLoad('payment_methods_settings', {page: 'flow_invoice_payment_block'});
  // `onDelete` has to come first: when deletion is allowed, `goto` has then been called before
  // this sheet starts to close. In the reverse order, closing would begin while the manager is
  // still at 'Payment'.
  const deleteThenClose = () => {
    onDelete();
    close();
  };
  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title="Set payment options"
      callbacks={{onDelete: deleteThenClose, onDone: close}}
      containerStyle={{paddingHorizontal: 0}}
      initialHeight={350}
      onClose={onClose}
    >
      <PaymentOptions block={block} />
    </FlowActionSheet>
  );
}
