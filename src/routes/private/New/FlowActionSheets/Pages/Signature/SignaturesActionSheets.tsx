/*
 * Switches between the sheet of a signature block and the list of people who can sign it. The
 * sheets only report: assigning asks the manager for the list, and a closed sheet calls
 * onCloseFinish so that the manager can go on. The chosen person is read from the block, so both
 * sheets show the same one.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {addPendingChange} from '@/bridge/pendingChanges';
import {injectJavaScript} from '@/bridge/WebViewController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {DEFAULT_STATE} from '../../sheetStack';
import {useActionSheetManager} from '../../useActionSheetManager';
import {AssignSignatoryActionSheet} from './AssignSignatoryActionSheet';
import {SignatureActionSheet} from './SignatureActionSheet';

interface SignaturesActionSheetsProps {
  flowId: string;
  block: ReportedBlock;
  onClose(): void;
}

export function SignaturesActionSheets({flowId, block, onClose}: SignaturesActionSheetsProps) {
  const {viewState, goto, onCloseFinish} = useActionSheetManager<'SIGNATURE' | 'ASSIGNEE_LIST'>({
    initialState: 'SIGNATURE',
    // Leaving the sheets also unselects the block in the web page, before the parent is told.
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  const {signee_id: id, signee_name: fullName} = block.signature ?? {};
  // The id decides: a name without an id counts as nobody assigned, and so does a block without a
  // signature.
  const signatureAssignee = id ? {id, fullName} : undefined;

  // The id and the name are both recorded as pending, because the sheets need both to show the
  // person. The web page is sent only the id.
  const onSelectAssignee = (person: NonRealmUser) => {
    addPendingChange(block, {'signature.signee_id': person.id, 'signature.signee_name': person.fullName});
    injectJavaScript(FlowBuilderCommands.updateAssigneeOfSignature(block.block_id, person.id));
  };

  if (viewState === DEFAULT_STATE) return null;
  return viewState === 'ASSIGNEE_LIST' ? (
    <AssignSignatoryActionSheet
      flowId={flowId}
      block={block}
      signatureAssignee={signatureAssignee}
      onSelectAssignee={onSelectAssignee}
      onClose={() => onCloseFinish()}
    />
  ) : (
    <SignatureActionSheet
      block={block}
      signatureAssignee={signatureAssignee}
      onPressAssignSignature={() => goto('ASSIGNEE_LIST')}
      onClose={() => onCloseFinish()}
    />
  );
}
