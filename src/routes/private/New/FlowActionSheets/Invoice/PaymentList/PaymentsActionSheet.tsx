/*
 * Keeps the payments in local state, lists them and opens the sheets that belong to them. Data
 * runs from the state through `listed`, which adds the number, title and receipt opener, to the
 * rows and sheets. The amount sheet is rendered right here and writes back into the state. The
 * other sheets are overlays shown through ActionSheetPresenter, which receive their data together
 * with a callback that dismisses them.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {ListAction} from '../../Select/ListAction';
import {type GivenPayment, type ListedPayment, paymentTitle} from './ListedPayment';
import {PaymentAmountActionSheet} from './PaymentAmountActionSheet';
import {PaymentRow} from './PaymentRow';

interface PaymentsActionSheetProps {
  componentId: string;
  payments: readonly GivenPayment[];
  close(componentId: string): void;
  /** Called when any modal is dismissed while this list is open. */
  onClose?(event: object): void;
  /**
   * Adding is left to the caller: the press changes nothing in this component's state.
   */
  onPressAddPayment(): void;
}

const {_CLOSE, _USE_TEMPLATE} = Screens.NEW.FLOW.PAYMENTS;
const {showActionSheetOverlay: show} = ActionSheetPresenter;
const PAGE = 'Payments screen';
/**
 * This goes to each overlay sheet as its `onClose`, and is not the `onClose` prop, which is
 * reached through `on`. It is called apart from NavigationAdapter, so it gets no `this`.
 */
const onClose = NavigationAdapter.dismissOverlay;

const templates = [
  {name: 'Template1', numberOfPayments: 3},
  {name: 'Template2', numberOfPayments: 5},
  {name: 'Template3', numberOfPayments: 2},
];

/**
 * A list of payments that aren't part of a file. Changes are only kept in this component. Only the gallery opens it: the
 * payments of an invoice are in `../Payments`.
 */
export function PaymentsActionSheet({componentId, payments: given, ...on}: PaymentsActionSheetProps) {
  // The prop only gives the first value. Later changes to it don't reach the list while this
  // component stays mounted.
  const [payments, setPayments] = useState(given);
  // Holding the ID instead of the payment means that the sheet's payment is looked up afresh in
  // each render. Undefined means that no amount is being edited.
  const [editedId, setEditedId] = useState<string>();
  // The `modalDismissed` listener below outlives the render that created it. Reading the props
  // through this ref, which each render refreshes, lets it call the newest `onClose` instead of
  // the first one.
  const latest = useRef(on);
  latest.current = on;

  const close = () => on.close(componentId);
  const analytics = {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE};
  // Both buttons arrive in one handler and are told apart by ID. Any other ID does nothing.
  useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === _CLOSE) close();
    const data = {title: 'Payment schedule templates', templates, onClose};
    if (buttonId === _USE_TEMPLATE) void show({screen: PrivateRoutes.PaymentScheduleTemplatesActionSheet}, data);
  });
  useOnMount(() => Navigation.events().subscribe('modalDismissed', event => latest.current.onClose?.(event)));

  // Numbers follow the position in the array, so index 0 becomes payment 1. They are worked out in
  // each render and never stored in the state.
  const listed = payments.map((payment, index): ListedPayment => {
    const title = paymentTitle(index + 1);
    // The empty function is there to complete the type. The real opener has to hand over `entry`
    // itself, so it can only be assigned once `entry` exists, and the receipt then gets the
    // payment with all its added fields.
    const entry = {...payment, title, paymentNumber: index + 1, openPaymentReceipt: () => {}};
    entry.openPaymentReceipt = () =>
      void show({screen: PrivateRoutes.PaymentReceiptActionSheet}, {title, payment: entry, onClose});
    return entry;
  });
  // Without an edited ID, or with one that isn't in the list, this is undefined and no amount
  // sheet is rendered.
  const edited = listed.find(({id}) => id === editedId);
  // Maps over the stored payments, not over `listed`, which keeps the added titles and openers out
  // of the state. Just the payment with the edited ID is replaced by a copy; the others stay the
  // same objects.
  const setAmount = (amount: number) =>
    setPayments(payments.map(payment => (payment.id === editedId ? {...payment, amount} : payment)));

  return (
    <View style={styles.screen}>
      <ScrollView>
        {listed.map(payment => (
          <PaymentRow
            key={payment.id}
            payment={payment}
            onPressAmount={() => setEditedId(payment.id)}
            onPressDueDate={() => void show({screen: PrivateRoutes.PaymentDueDateActionSheet}, {payment, onClose})}
            onPressOptions={() =>
              void show({screen: PrivateRoutes.PaymentOptionsActionSheet}, {title: payment.title, payment, onClose})
            }
          />
        ))}
        <ListAction label="Add a payment" onPress={on.onPressAddPayment} />
        <View style={styles.end} />
      </ScrollView>
      {edited ? (
        <PaymentAmountActionSheet
          key={edited.id}
          title={`Payment ${edited.paymentNumber} amount`}
          value={String(edited.amount ?? '')}
          onChangeValue={setAmount}
          onClose={() => setEditedId(undefined)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}, end: {height: 34}});
