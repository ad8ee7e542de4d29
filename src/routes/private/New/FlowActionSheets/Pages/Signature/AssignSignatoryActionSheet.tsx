/*
 * Lets the member choose who signs a signature block, from the signatories of the file. Pressing a
 * person reports the choice to the parent and leaves the sheet open; done closes it. The mark on
 * the chosen person comes from the signatureAssignee prop, not from state kept here.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ContactListItem} from '../../Select/ContactListItem';
import {FlowSelectItemActionSheetScreen} from '../../Select/FlowSelectItemActionSheetScreen';
import {useSignatories} from './useSignatories';

interface AssignSignatoryProps {
  flowId: string;
  block: ReportedBlock;
  /**
   * While this is undefined, nobody is marked as chosen.
   */
  signatureAssignee?: {id: string};
  onSelectAssignee(person: NonRealmUser): void;
  onClose(): void;
}

/** People who already sign elsewhere in the contract can't be chosen again. */
export function AssignSignatoryActionSheet({flowId, block, onClose, ...choice}: AssignSignatoryProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const {signatories, addParticipant} = useSignatories(flowId);
  // A block without this list counts as having no used signatories, so nobody is disabled.
  const usedIds: readonly string[] = block.usedSigneeIds ?? [];
  // Undefined when no user is connected, in which case no listed person is marked as the member.
  const myId = UserController.getConnectedUser()?.id;
  return (
    <FlowSelectItemActionSheetScreen
      actionSheetRef={actionSheetRef}
      title="Assign signatory"
      data={{
        sections: [{title: '', data: signatories}],
        bottomActions: [{label: 'Add', onPress: addParticipant}],
      }}
      renderItem={person => (
        <ContactListItem
          item={person}
          isSelected={person.id === choice.signatureAssignee?.id}
          isDisabled={usedIds.includes(person.id)}
          isMe={person.id === myId}
          onPress={() => choice.onSelectAssignee(person)}
        />
      )}
      onDone={close}
      onClose={onClose}
    />
  );
}
