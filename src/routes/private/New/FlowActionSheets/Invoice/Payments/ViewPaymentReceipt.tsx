/*
 * Shows the receipt of one payment and shares it as a PDF. The report comes from the builder data
 * of the flow, and the sheet switches between an error with a retry button, the receipt and a
 * waiting view as that data changes. Sharing captures the rendered receipt through a ref, so it is
 * offered only once there is a report.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {CaptureContainer} from '@/src/app/Components/images/CaptureContainer';
import type {Capture} from '@/src/app/Components/images/useQNViewShotViewController';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {FlowActionSheet} from '../../FlowActionSheet';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';
import {useTrackLoad} from '../../useTrackLoad';
import {PaymentReceipt, type PaymentReceiptData} from './PaymentReceipt';
import {reportFor} from './reportFor';
import {trackError} from './trackError';
import {Waiting} from './Waiting';

interface ViewPaymentReceiptProps {
  componentId: string;
  data: {flowId?: string | null; paymentId?: string; paymentStatus: string; load(): void};
}

export const ViewPaymentReceipt = observer(function ViewPaymentReceipt({componentId, data}: ViewPaymentReceiptProps) {
  const {sheetProps, close} = useOverlaySheet(componentId);
  // One object for all tracking calls here, so the view, the share and its failure carry the same
  // status.
  const status = {status: data.paymentStatus};
  useTrackLoad('view_receipt', {page: ANALYTICS_PAGES._BUILDER, ...status});

  const {paymentReceiptData} = SmartFileBuilderBridge.getSmartFileBuilderData(data.flowId);
  // The receipt's invoiceId is matched with the paymentId from the sheet's data.
  const report = reportFor<PaymentReceiptData>(paymentReceiptData, 'invoiceId', data.paymentId);
  // Filled only while the receipt is on screen, since CaptureContainer isn't rendered in the other
  // states.
  const receipt = useRef<Capture>(null);
  // React calls skipWhileRunning once, as the initializer of the state, and keeps the function it
  // returns. Creating it again on each render would lose track of a share that is still running.
  const [once] = useState(skipWhileRunning);

  const share = () =>
    once(async () => {
      // Tracked before the capture starts, so a failed share leaves both an action and an error.
      trackAction('share_receipt', status);
      try {
        // Awaiting the capture keeps the guard busy until it ends and lets the catch see a
        // rejection. If the ref is empty, nothing is captured and no error is tracked.
        await receipt.current?.capture({usePDF: true, shareResult: true, fileName: 'payment receipt'});
      } catch {
        trackError('share_receipt', status);
      }
    });

  return (
    <FlowActionSheet
      {...sheetProps}
      withOverlay
      height={0.9 * SCREEN._HEIGHT}
      title="Receipt"
      callbacks={{onClose: close, onShare: report && share}}
      containerStyle={styles.body}
    >
      {paymentReceiptData === null ? (
        <EmptyState
          picture={unplugged}
          title="The receipt could not be loaded"
          button={{text: 'Try again', onPress: data.load}}
        />
      ) : report ? (
        <CaptureContainer ref={receipt} style={styles.receipt}>
          <PaymentReceipt receipt={report} />
        </CaptureContainer>
      ) : (
        <Waiting />
      )}
    </FlowActionSheet>
  );
});

const styles = StyleSheet.create({
  body: {paddingHorizontal: 0},
  // The margins belong to the receipt itself, so that the PDF has them, too.
  receipt: {paddingHorizontal: 15, paddingVertical: 14, backgroundColor: Colors.WHITE._ONE},
});
