/*
 * Asks the user to confirm a deletion in an overlay and, on submit, sends the delete command for
 * the given block to the web page. The flow's pages are read once, when the question opens, and
 * supply both the subtitle and the analytics properties. The answer comes back through one of two
 * callbacks: `onDeleted` right on submit, or `onKept` when the overlay closes without a submit.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TBlockType} from '@/constants/BlockEnums';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {getPageByActionType} from '../Pages/getPageByActionType';
import {schedulerProperties} from '../Pages/schedulerProperties';
import {trackAction} from '../track';
import {deletionText} from './deletionText';

interface Answers {
  onDeleted(): void;
  /** Called when the question has closed without a deletion. */
  onKept(): void;
}

/** Asks for confirmation before an invoice and its payment block are deleted. `block` can be either of them. */
export function askToDeleteInvoice(flowId: string, block: ReportedBlock, {onDeleted, onKept}: Answers) {
  const {pages} = SmartFileBuilderBridge.getSmartFileBuilderData(flowId);
  const schedulerPage = getPageByActionType(pages, 'isScheduleContainerBlock');
  // Without a scheduler page, the delete and cancel events report `not_payment_related`, while the
  // load event leaves `toggle_on` out.
  const scheduler = schedulerPage ? schedulerProperties(schedulerPage) : {toggle_on: 'not_payment_related'};
  const isInvoice = block.type === TBlockType.InvoiceBlock;
  // Tells `onClose` whether a submit came first, so that a close after a deletion doesn't also
  // report the block as kept.
  let isDeleted = false;

  return ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
    {
      title: 'Delete payment and invoice?',
      subtitle: deletionText(block.type, pages),
      submitButtonText: 'DELETE BLOCKS',
      cancelButtonText: "DON'T DELETE",
      analytics: {
        mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
        pageName: 'builder',
        eventName: isInvoice ? 'delete_invoice_confirmation' : 'delete_pay_block_confirmation',
        props: {type: block.type, ...(!isInvoice && schedulerPage && scheduler)},
      },
      onSubmit() {
        isDeleted = true;
        trackAction('delete block or element', {type: block.type, ...scheduler});
        // Only the id of the block that was passed in is sent. No second command follows for its
        // counterpart.
        injectJavaScript(FlowBuilderCommands.deleteBlock(block.block_id));
        onDeleted();
      },
      onCancel: () => trackAction('cancel delete block or element', {type: block.type, ...scheduler}),
      onClose(componentId) {
        NavigationAdapter.dismissOverlay(componentId);
        if (!isDeleted) onKept();
      },
    },
  );
}
