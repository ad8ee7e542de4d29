/*
 * Lets the member sign the contract in the builder's web page. A sign click reaches `onMessage`
 * through FlowBuilderModal, which stores the block to sign and opens the signature dialog. The
 * finished signature goes back to the page as a command for that block.
 */
import {useState} from 'react';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Screens} from '@/constants/Screens';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {SignatureDialog} from '../../FlowActionSheets/SignatureDialog/SignatureDialog';
import type {Signature} from '../../FlowActionSheets/SignatureDialog/useSignatureDialog';
import {FlowBuilderModal} from './FlowBuilderModal';

const {CONTRACT, MODAL} = WEBVIEW_API.FLOW.INBOUND;

export function FlowContractViewScreen({componentId}: {componentId: string}) {
  const [isSigning, setSigning] = useState(false);
  const [blockId, setBlockId] = useState<string>();
  const onMessage = ({eventName, eventData}: PageMessage) => {
    // FlowBuilderModal passes on every page message, also the loaded and error events it handles
    // itself, so the others are dropped here.
    if (eventName !== CONTRACT._SIGN_CONTRACT_CLICKED) return;
    // Each click replaces the id, even with undefined, so the id of an earlier click is not
    // reused.
    setBlockId(eventData.signatureBlock?.block_id);
    setSigning(true);
  };
  const onPressSign = ({value, type}: Signature) => {
    injectJavaScript(SmartFieldWebActions.updateSignatureActive(value, type, blockId));
    setSigning(false);
  };
  return (
    <FlowBuilderModal
      componentId={componentId}
      onMessage={onMessage}
      opening={SmartFieldWebActions.showContract}
      closing={SmartFieldWebActions.closeContract}
      loadedEvent={MODAL._LOADED}
      closeId={Screens.NEW.FLOW.CONTRACT._CLOSE}
      analytics={{eventName: 'flow_contract', pageName: 'Flow Builder Contract Screen View'}}
    >
      <SignatureDialog visible={isSigning} hideDialog={() => setSigning(false)} onPressSign={onPressSign} />
    </FlowBuilderModal>
  );
}
