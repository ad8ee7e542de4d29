/*
 * Shows the details of one payment from the builder data of a flow, which this observer follows
 * while the sheet is open. It has three states: an error with a retry button, the details, or a
 * waiting view.
 */
import {observer} from 'mobx-react-lite';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useOverlaySheet} from '../../useOverlaySheet';
import {PaymentDetails, type PaymentDetailsData} from './PaymentDetails';
import {PaymentStatusTitleElement} from './PaymentStatusTitleElement';
import {reportFor} from './reportFor';
import {Waiting} from './Waiting';

interface ViewPaymentDetailsProps {
  componentId: string;
  /**
   * Called here only by the retry button, so the first load has to be started elsewhere.
   */
  data: {flowId?: string | null; paymentId?: string; load(): void};
}

export const ViewPaymentDetails = observer(function ViewPaymentDetails({componentId, data}: ViewPaymentDetailsProps) {
  const {sheetProps, close} = useOverlaySheet(componentId);
  const {paymentDetailsData} = SmartFileBuilderBridge.getSmartFileBuilderData(data.flowId);
  // Null in the store means that loading failed. When there is data but reportFor finds no match
  // for this payment, the sheet keeps waiting.
  const details = reportFor<PaymentDetailsData>(paymentDetailsData, 'paymentId', data.paymentId);
  // Without a status, the title has no chip beside it.
  const status = details?.paymentStatus;

  return (
    <FlowActionSheet
      {...sheetProps}
      withOverlay
      height={0.9 * SCREEN._HEIGHT}
      title={details ? `Payment ${details.paymentIndex}` : 'Payment'}
      callbacks={{onClose: close, titleElement: status ? <PaymentStatusTitleElement status={status} /> : null}}
    >
      {paymentDetailsData === null ? (
        <EmptyState
          picture={unplugged}
          title="The payment could not be loaded"
          button={{text: 'Try again', onPress: data.load}}
        />
      ) : details ? (
        <PaymentDetails details={details} />
      ) : (
        <Waiting />
      )}
    </FlowActionSheet>
  );
});
