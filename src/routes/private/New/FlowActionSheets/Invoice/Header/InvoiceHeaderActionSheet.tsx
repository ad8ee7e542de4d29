/*
 * Lets the member show or hide header fields of an invoice and choose the contact that the invoice
 * takes its details from. The sheet keeps no copy of these values: it reads them from `block` and
 * sends changes to the web page. The contact is chosen in a separate overlay, whose callbacks
 * inject the update. When the sheet closes, the block is unselected in the page.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {TestIds} from '@/constants/TestIds';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ControlWithLabel} from '../../Controls/ControlWithLabel';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useTrackLoad} from '../../useTrackLoad';

const {_SHOW_TITLE_SWITCH, _SHOW_PURCHASE_SWITCH, _SHOW_BILL_SWITCH} = TestIds.FLOW.BUILDER.INVOICE.HEADER;

/**
 * `flag` is used twice: as the key to read in `block.styles` and as the end of the path to send.
 * Switching off the purchase order reads `block.styles.show_po` and sends `{'styles.show_po':
 * false}`. A missing flag counts as off.
 */
const fields = [
  {label: 'Invoice title', flag: 'show_title', testID: _SHOW_TITLE_SWITCH},
  {label: 'Purchase order', flag: 'show_po', testID: _SHOW_PURCHASE_SWITCH},
  {label: 'Bill to', flag: 'show_bill_to', testID: _SHOW_BILL_SWITCH},
];

/**
 * Taken off the object, so these functions are called without `this`.
 */
const {updateContact, updateInvoiceHeaderBlock, unselectBlock} = FlowBuilderCommands;

interface InvoiceHeaderActionSheetProps {
  flowId: string;
  block: ReportedBlock;
  onClose(): void;
}

export function InvoiceHeaderActionSheet({flowId, block, onClose}: InvoiceHeaderActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  useTrackLoad('show_hide_header_fields');
  const project = WorkspaceController.getWorkspaceById(FlowController.getFlowWithId(flowId)?.workspaceId);
  // Undefined when the file, its project or the member isn't found. The field then shows
  // `billToName` from the block, or 'None'. The fallbacks use `||`, so an empty name is skipped as
  // well.
  const contact = project?.members?.find(({id}) => id === block.billToUser);

  const chooseContact = () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.ContactPickerActionSheet},
      {
        flowId,
        selectedContact: contact,
        // An existing contact is sent by id with `false`. A person who was just added is sent with
        // `true` and the cached user, if there is one; `?? undefined` turns a null from the cache
        // into a left-out argument.
        onSelectContact: ({id}: {id: string}) => injectJavaScript(updateContact(id, false)),
        onAddNewContactFinished: (userId: string) =>
          injectJavaScript(updateContact(userId, true, UserController.getNonRealmCachedUser(userId) ?? undefined)),
        onClose: NavigationAdapter.dismissOverlay,
      },
    );
  // Tied to the sheet's onClose and not to Done, which just calls `close`. The parent is told
  // first, then the block is unselected in the web page.
  const onClosed = () => {
    onClose();
    injectJavaScript(unselectBlock());
  };
  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title="Show/hide header fields"
      callbacks={{onDone: close}}
      initialHeight={350}
      onClose={onClosed}
    >
      {fields.map(({label, flag, testID}) => (
        <ControlWithLabel key={flag} label={label}>
          <PaperSwitch
            accessibilityLabel={label}
            value={!!block.styles?.[flag]}
            onValueChange={isShown => sendChange(block, {[`styles.${flag}`]: isShown}, updateInvoiceHeaderBlock)}
            testID={testID}
          />
        </ControlWithLabel>
      ))}
      <ClickableTextInput
        label="Pull contact info from"
        value={contact?.fullName || block.billToName || 'None'}
        icon="chevron-down"
        disabled={!!block.isDisabledDropdown}
        showPlaceholderWhenDisabled={false}
        onPress={() => void chooseContact()}
      />
    </FlowActionSheet>
  );
}
