import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

interface MorePaymentOptionsProps {
  componentId: string;
  data: {
    closeParent(): void;
    /** The block in which clients pay. */
    blockId: string;
  };
}

/** Offers to go from the payment schedule to the payment block, which has all other settings for payments. */
export function MorePaymentOptions({componentId, data}: MorePaymentOptionsProps) {
  const onConfirm = () => {
    data.closeParent();
    injectJavaScript(FlowBuilderCommands.goToBlock(data.blockId));
  };
  return (
    <ConfirmDeclineActionSheet
      {...useConfirmSheet(componentId, {onConfirm})}
      title="More payment options"
      text="Set the payment method, add Autopay, or give clients the option to leave a tip."
      confirmButtonText="SEE PAYMENT OPTIONS"
    />
  );
}
