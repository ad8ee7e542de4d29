/*
 * Shows who pays, the content with its subtotal, the grand total and, where the recap offers one,
 * the contract. Each row takes its numbers from the file and its press handler from the recap. A
 * handler that is missing turns the row into plain text, and a missing `openContract` removes the
 * whole contract section.
 */
import {observer} from 'mobx-react-lite';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {openUserModal} from '@/controllers/Contacts/userSheets';
import {getInvoiceContentText} from '@/core/common/counts';
import {formatPriceWithCurrency} from '@/core/common/money';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Icon} from '@/src/app/Components/images/Icon';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {RecapRow} from './RecapRow';
import type {PayableRecap} from './usePayableInteract';

interface PayableSummaryViewProps {
  file: NonRealmWorkspaceFile;
  recap: PayableRecap;
}

const action = {color: Colors.BLUE._THREE};
/**
 * Without `as const` the type would widen to `string`, which `fontWeight` doesn't accept.
 */
const bold = {fontWeight: '600'} as const;

/** Returns who pays, or `undefined` if this person has left the project. */
function billToOf(file: NonRealmWorkspaceFile, {workspace, track, addParticipant}: PayableRecap) {
  // A payer that is already set has no press handler, so the row only displays the name. If the ID
  // matches no member, the result is `undefined` and the row is left out.
  if (file.billTo) {
    const name = workspace?.members?.find(({id}) => id === file.billTo)?.name;
    return name ? {name} : undefined;
  }
  const member = workspace?.getClients()[0];
  // While the workspace is missing, `onPress` is `undefined` too, so "Add Client" appears but
  // can't be pressed or coloured as an action.
  if (!workspace || !member) return {name: 'Add Client', onPress: workspace && addParticipant};
  const onPress = () => {
    const appPath = String(file.type);
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'view_event_participant', {
      type: member.isClient() ? 'client' : 'vendor',
      app_path: appPath,
    });
    void openUserModal({appPath, userId: member.id, workspaceId: workspace.id, removeVisible: false});
  };
  return {name: member.name, onPress};
}

export const PayableSummaryView = observer(function PayableSummaryView({file, recap}: PayableSummaryViewProps) {
  const billTo = recap.hasBillTo ? billToOf(file, recap) : undefined;
  // Negative counts are raised to 0 so that they can't cancel out real content. With -1 packages
  // and 1 item, the plain sum would be 0 and the row would say "Add items"; clamped, it is 0 + 1 =
  // 1 and the subtotal is shown.
  const packages = Math.max(0, file.getNumberOfPackages());
  const items = Math.max(0, file.getTotalNumberOfItems());
  const hasItems = packages + items > 0;
  return (
    <>
      {billTo ? (
        <RecapRow
          label="Bill to"
          value={billTo.name}
          valueStyle={file.canEdit() && billTo.onPress ? action : undefined}
          onPress={billTo.onPress}
        />
      ) : null}
      <RecapRow
        label={getInvoiceContentText(packages, items)}
        value={hasItems ? formatPriceWithCurrency(file.getSubtotalPrice()) : 'Add items'}
        valueStyle={hasItems ? undefined : action}
        onPress={recap.openItems}
      />
      <RecapRow
        label="Grand Total"
        labelStyle={bold}
        value={formatPriceWithCurrency(file.getTotalPrice())}
        valueStyle={bold}
        onPress={recap.openTotal}
      />
      {recap.openContract ? (
        <>
          <SettingsGroupTitle text="CONTRACT" />
          <RecapRow
            label={`${recap.workspace?.eventName ?? file.title}'s Contract`}
            value={<Icon name="chevron-right" color={Colors.GREY._THREE} />}
            onPress={recap.openContract}
          />
        </>
      ) : null}
    </>
  );
});
