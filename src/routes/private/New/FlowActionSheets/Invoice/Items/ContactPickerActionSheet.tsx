/*
 * An overlay that lists the people `clientsOf` gives for a file and reports the one the member
 * picks. It can also start adding a participant to the project, and then reports the new person's
 * id. The opener supplies the callbacks and does the billing work itself; this sheet just tracks
 * which row is marked.
 */
import {useState} from 'react';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {FlowController} from '@/model/controllers/FlowController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {ContactListItem} from '../../Select/ContactListItem';
import {FlowSelectItemActionSheetScreen} from '../../Select/FlowSelectItemActionSheetScreen';
import {useOverlaySheet} from '../../useOverlaySheet';
import {clientsOf} from './clientsOf';

interface ContactPickerProps {
  componentId: string;
  data: {
    flowId: string;
    selectedContact?: NonRealmUser;
    onSelectContact(contact: NonRealmUser): void;
    /** Called when the member has added a new participant to the project, to bill the invoice to this person. */
    onAddNewContactFinished(userId: string): void;
    /** Must dismiss the overlay. */
    onClose(componentId: string): void;
  };
}

export function ContactPickerActionSheet({componentId, data}: ContactPickerProps) {
  const {flowId, selectedContact, onSelectContact, onAddNewContactFinished, onClose} = data;
  const {sheetProps, answer} = useOverlaySheet(componentId);
  // Taken from `data` at the first render only. After that, the mark moves when a row is chosen,
  // and with no selected contact no row is marked.
  const [selectedId, setSelectedId] = useState(selectedContact?.id);

  const workspaceId = FlowController.getFlowWithId(flowId)?.workspaceId;

  // Builds the press handler for one row. The opener hears of the choice before the mark moves.
  const choose = (contact: NonRealmUser) =>
    answer(() => {
      onSelectContact(contact);
      setSelectedId(contact.id);
    });
  const addParticipant = answer(() => {
    // Without a project there is nobody to attach, and the list leaves out the 'Add Participant'
    // action for the same reason. The check here also narrows `workspaceId` to a string for the
    // call below.
    if (!workspaceId) return;
    void ProjectViewController.showAttachUserTo({
      workspaceId,
      text: 'Add participant',
      // The refresh must finish before the opener is told. If it fails, `onAddNewContactFinished`
      // isn't called.
      async onAdded(userId) {
        await FlowController.refreshFlow({flowId}); // the file's members now include the new participant
        onAddNewContactFinished(userId);
      },
    });
  });

  return (
    <FlowSelectItemActionSheetScreen<NonRealmUser>
      {...sheetProps}
      withOverlay
      title="Pull contact info from"
      data={{
        sections: [{title: '', data: clientsOf(flowId)}],
        bottomActions: workspaceId ? [{label: 'Add Participant', onPress: addParticipant}] : [],
      }}
      renderItem={contact => (
        <ContactListItem item={contact} isSelected={contact.id === selectedId} onPress={choose(contact)} />
      )}
      onClose={() => onClose(componentId)}
    />
  );
}
