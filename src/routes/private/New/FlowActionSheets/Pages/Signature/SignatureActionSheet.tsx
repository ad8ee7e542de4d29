/*
 * Edits one signature block: who signs, whether the signature is required, and the member's own
 * signing. Changes are sent as they are made, so done only closes the sheet. Choosing a signatory
 * takes place on another sheet, and drawing the signature in a dialog rendered beside this one.
 */
import {useState} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {UserController} from '@/model/controllers/UserController';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Button} from '../../Controls/Button';
import {ControlWithLabel} from '../../Controls/ControlWithLabel';
import {deleteBlock} from '../../deleteBlock';
import {FlowActionSheet} from '../../FlowActionSheet';
import {SignatureDialog} from '../../SignatureDialog/SignatureDialog';
import type {Signature} from '../../SignatureDialog/useSignatureDialog';

interface SignatureActionSheetProps {
  block: ReportedBlock;
  signatureAssignee?: {id: string; fullName?: string | null};
  onPressAssignSignature(): void;
  onClose(): void;
}

export function SignatureActionSheet({block, signatureAssignee, ...group}: SignatureActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [isSigning, setSigning] = useState(false);
  // The first check matters: without an assignee and without a connected user, both ids would be
  // undefined and count as equal.
  const isMine = !!signatureAssignee && signatureAssignee.id === UserController.getConnectedUser()?.id;
  // A truthy vendor_required rules this out even for the assignee. A block without
  // isContractContentValid isn't held back.
  const canSign = isMine && !block.isContractContentValid?.vendor_required;

  // Sends the signature to the web page as a draft for this block and then hides the dialog. The
  // sheet itself stays open. Hiding the dialog in another way sends nothing.
  const onPressSign = ({value, type}: Signature) => {
    injectJavaScript(SmartFieldWebActions.updateSignatureDraft(value, type, block.block_id));
    setSigning(false);
  };
  // Passed to the sheet only if the block has canDeleteSignature; otherwise the sheet gets
  // undefined.
  const onDelete = () => {
    deleteBlock(block);
    close();
  };
  // The order matters: the parent must be told of the next sheet before this one closes, because
  // its close handler then finishes the switch.
  const onPressAssignee = () => {
    group.onPressAssignSignature();
    close();
  };

  return (
    <>
      <FlowActionSheet
        actionSheetRef={actionSheetRef}
        title="Signature"
        callbacks={{onDone: close, onDelete: block.canDeleteSignature ? onDelete : undefined}}
        containerStyle={{paddingBottom: 24}}
        onClose={group.onClose}
      >
        <ClickableTextInput
          label={signatureAssignee && 'Assigned to'}
          placeholder="Assign signatory"
          value={signatureAssignee?.fullName ?? ''}
          icon="person"
          disableErrorView
          onPress={onPressAssignee}
        />
        <ControlWithLabel label="Signature required">
          <PaperSwitch
            accessibilityLabel="Signature required"
            value={!!block.signature?.required}
            onValueChange={required => sendChange(block, {'signature.required': required})}
          />
        </ControlWithLabel>
        <Button onPress={() => setSigning(true)}>{canSign ? 'ACCEPT AND SIGN' : ''}</Button>
      </FlowActionSheet>
      <SignatureDialog visible={isSigning} hideDialog={() => setSigning(false)} onPressSign={onPressSign} />
    </>
  );
}
