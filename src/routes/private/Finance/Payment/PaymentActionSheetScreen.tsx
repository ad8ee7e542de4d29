/*
 * Puts the payment sheet together from the state that `usePayment` holds. The sheet shows progress
 * until the payment has loaded, then its three areas, or a message if the payment was deleted.
 * Control flows back through the view model, whose `dismiss` is the `close` of the sheet. The
 * falling bank notes are a sibling of the sheet and start when the payment appears.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {AnimatedView} from '@/platform/animation';
import {ElementDeleted} from '@/src/app/Components/domain/ElementDeleted';
import {Progress} from '@/src/app/Components/motion/Progress';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {BottomArea} from './BottomArea';
import {CenterArea} from './CenterArea';
import {MoneyRain} from './MoneyRain';
import {findPayment, type PaymentData} from './receivedPayment';
import {UpperArea} from './UpperArea';
import {usePayment} from './usePayment';

const ANALYTICS = {
  mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
  eventName: ANALYTICS_PAGES._PAYMENT_DETAILS_MODAL,
  pageName: 'Payment Screen',
};

/** Tells the member that a client has paid, and offers an instant deposit of the money. */
export function PaymentActionSheetScreen({componentId, data}: {componentId: string; data: PaymentData}) {
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: ANALYTICS,
  });
  // The hook is called here and not in an area, so its state outlasts the switch from progress to
  // content.
  const payment = usePayment({data, dismiss: providerProps.close});
  const {status, itemContainer} = payment;
  const onClosed = () => {
    // `onClosed` asks for a rating of the app, which would be wrong after an error
    if (itemContainer && findPayment(data)) data.onClosed?.();
    // The handler below replaces the one in `wrapperProps`, so the sheet's own handler has to be
    // called from here.
    wrapperProps.onClosed();
  };

  // The notes come after the sheet and are therefore drawn over it. They stay mounted during a
  // claim, because `itemContainer` is kept, so they don't fall again.
  return (
    <View style={StyleSheet.absoluteFill}>
      <ActionsUltraActionSheet {...wrapperProps} onClosed={onClosed} accessibilityLabel="Payment received">
        {status === 'error' ? (
          <View style={styles.content}>
            <ElementDeleted text="payment" />
          </View>
        ) : itemContainer ? (
          <AnimatedView animation="fadeIn" style={styles.content}>
            <UpperArea payment={itemContainer.paymentContainer.payment} />
            <CenterArea {...payment} itemContainer={itemContainer} />
            <BottomArea {...payment} payment={itemContainer.paymentContainer.payment} />
          </AnimatedView>
        ) : (
          <View style={styles.content}>
            <Progress />
          </View>
        )}
      </ActionsUltraActionSheet>
      {itemContainer ? <MoneyRain /> : null}
    </View>
  );
}

/**
 * The three kinds of content share this minimum height, which keeps the sheet from jumping when
 * one replaces another.
 */
const styles = StyleSheet.create({
  content: {minHeight: SCREEN._HEIGHT * 0.8, justifyContent: 'space-between', gap: 24},
});
