import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {FirebaseController} from '@/core/FirebaseController';
import {oneAtATime} from '@/core/oneAtATime';
import {onePagePdf} from '@/core/onePagePdf';
import {showAlert} from '@/platform/dialogs';
import {shareFile} from '@/platform/share';
import {captureAsJpeg} from '@/platform/viewCapture';
import {FlowActionSheet} from '../../FlowActionSheet';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';
import {useTrackLoad} from '../../useTrackLoad';
import {PaymentReceipt, type PaymentReceiptData} from './PaymentReceipt';
import {toldOf} from './toldOf';
import {trackError} from './trackError';
import {Waiting} from './Waiting';

interface ViewPaymentReceiptProps {
  componentId: string;
  data: {flowId?: string | null; paymentId?: string; paymentStatus: string};
}

/** The receipt of one payment, as soon as the page has told it, to be shared as a document. */
export const ViewPaymentReceipt = observer(function ViewPaymentReceipt({componentId, data}: ViewPaymentReceiptProps) {
  const {sheetProps, close} = useOverlaySheet(componentId);
  const status = {status: data.paymentStatus};
  useTrackLoad('view_receipt', {page: ANALYTICS_PAGES._BUILDER, ...status});

  const {paymentReceiptData} = SmartFileBuilderBridge.getSmartFileBuilderData(data.flowId);
  const told = toldOf<PaymentReceiptData>(paymentReceiptData, 'invoiceId', data.paymentId);
  const receipt = useRef<View>(null);
  const [once] = useState(oneAtATime);

  const share = () =>
    once(async () => {
      trackAction('share_receipt', status);
      try {
        const base64 = onePagePdf(await captureAsJpeg(receipt));
        await shareFile({name: 'payment receipt.pdf', type: 'application/pdf', base64});
      } catch (error) {
        showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
        FirebaseController.firebaseRecordError(String(error));
        trackError('share_receipt', status);
      }
    });

  return (
    <FlowActionSheet
      {...sheetProps}
      withOverlay
      height={0.9 * SCREEN._HEIGHT}
      title="Receipt"
      callbacks={{onClose: close, onShare: told && share}}
    >
      {told ? (
        <View ref={receipt} collapsable={false} style={styles.receipt}>
          <PaymentReceipt receipt={told} />
        </View>
      ) : (
        <Waiting />
      )}
    </FlowActionSheet>
  );
});

const styles = StyleSheet.create({receipt: {paddingVertical: 14, backgroundColor: Colors.WHITE._ONE}});
