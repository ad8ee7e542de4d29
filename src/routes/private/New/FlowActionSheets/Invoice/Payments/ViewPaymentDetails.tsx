import {observer} from 'mobx-react-lite';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useOverlaySheet} from '../../useOverlaySheet';
import {PaymentDetails, type PaymentDetailsData} from './PaymentDetails';
import {PaymentStatusTitleElement} from './PaymentStatusTitleElement';
import {reportFor} from './reportFor';
import {Waiting} from './Waiting';

interface ViewPaymentDetailsProps {
  componentId: string;
  data: {flowId?: string | null; paymentId?: string};
}

export const ViewPaymentDetails = observer(function ViewPaymentDetails({componentId, data}: ViewPaymentDetailsProps) {
  const {sheetProps, close} = useOverlaySheet(componentId);
  const {paymentDetailsData} = SmartFileBuilderBridge.getSmartFileBuilderData(data.flowId);
  const details = reportFor<PaymentDetailsData>(paymentDetailsData, 'paymentId', data.paymentId);
  const status = details?.paymentStatus;

  return (
    <FlowActionSheet
      {...sheetProps}
      withOverlay
      height={0.9 * SCREEN._HEIGHT}
      title={details ? `Payment ${details.paymentIndex}` : 'Payment'}
      callbacks={{onClose: close, titleElement: status ? <PaymentStatusTitleElement status={status} /> : null}}
    >
      {details ? <PaymentDetails details={details} /> : <Waiting />}
    </FlowActionSheet>
  );
});
