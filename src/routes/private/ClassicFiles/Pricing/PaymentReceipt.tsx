/*
 * Shows the receipt of a payment in a lightbox, as a titled card with a close button and five
 * label and value lines. receiptLines turns the payment into display text and the class draws the
 * result without knowing what the lines mean. The payment comes as a function that is called
 * during rendering, so each render works from what it returns at that moment.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {translatePaymentOption} from '@/core/common/money';
import {capitalizeFirstLetter} from '@/core/common/text';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {Icon} from '@/src/app/Components/images/Icon';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payableNames} from './payableNames';

type PaymentReceiptProps = LightboxProps & {
  data: LightboxProps['data'] & {type: string; payment(): NonRealmPayment; title: string};
};

const UNKNOWN = '---';
/**
 * These descriptions are shown with a capital first letter, so "cash" becomes "Cash". Other
 * descriptions are shown unchanged.
 */
const BY_HAND = ['cash', 'check'];

/**
 * A payment method type decides the source of two lines: with one, they show the card or account
 * ending and its payer; without one, they fall back to the charge description and charge id. The
 * order of the array is the order on the card, and the labels must stay unique because they serve
 * as React keys.
 */
function receiptLines(payment: NonRealmPayment): [label: string, value: string][] {
  const {paymentMethod, chargeDescription, chargeId, chargeDate, qnVendorTransferAmount} = payment;
  // A truthy type also proves that paymentMethod exists, which is why its other fields are read
  // below without a check.
  const type = paymentMethod?.paymentMethodType;
  const byHand = BY_HAND.includes(chargeDescription) ? capitalizeFirstLetter(chargeDescription) : chargeDescription;
  const total = payment.getPrettyGrandTotal();
  // The `||` fallbacks turn empty text as well as null and undefined into dashes. Net tests for a
  // number instead, so a transfer of 0 is shown as 0 and isn't replaced by the total, which stands
  // in only when there is no transfer amount.
  return [
    ['Paid via', (type ? `${translatePaymentOption(type)}  (****** ${paymentMethod.last4})` : byHand) || UNKNOWN],
    ['Charge date', chargeDate ? formatWithPattern(chargeDate, 'MMM D, YYYY') : UNKNOWN],
    ['Paid by', (type ? paymentMethod.paidBy : chargeId) || UNKNOWN],
    ['Total', total],
    ['Net', typeof qnVendorTransferAmount === 'number' ? payment.getPrettyVendorTransferAmount() : total],
  ];
}

export class PaymentReceipt extends BaseLightbox<PaymentReceiptProps> {
  componentDidMount() {
    // Keeps the mount step of the lightbox base class, which this method overrides.
    super.componentDidMount();
    QNAnalyticsController.startScreen(`${payableNames(this.props.data).title} Payment Receipt Screen View`);
  }

  _getAnalyticsPage() {
    return payableNames(this.props.data).pages._PAYMENT_RECEIPT;
  }

  _innerRender() {
    const {payment, title} = this.props.data;
    // The title is both the visible header and the name of the dialog for screen readers. Values
    // are limited to one line, so a long payer or charge id is cut off and can't stretch the card.
    return (
      <View role="dialog" aria-modal aria-label={title} style={styles.card}>
        <View style={styles.head}>
          <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
            {title}
          </PaperText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={this._dismiss}
            style={({pressed}) => [styles.close, pressed && {opacity: 0.6}]}
          >
            <Icon name="close" color={Colors.GREY._TWO} />
          </Pressable>
        </View>
        {receiptLines(payment()).map(([label, value]) => (
          <View key={label} style={styles.line}>
            <PaperText style={[Typography.body16, {color: Colors.GREY._TWO}]}>{label}</PaperText>
            <PaperText numberOfLines={1} style={[Typography.body16, styles.value]}>
              {value}
            </PaperText>
          </View>
        ))}
      </View>
    );
  }
}

/**
 * The card has a padding of 16, and the head's margin of -10 lets the 44-wide close button reach
 * into it. This brings the icon nearer the edge while the touch area keeps its size.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN._WIDTH - 30,
    gap: 10,
    padding: 16,
    paddingTop: 8,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
  },
  head: {flexDirection: 'row', gap: 8, marginRight: -10},
  title: {flex: 1, paddingVertical: 10},
  close: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: 16},
  value: {flexShrink: 1, textAlign: 'right'},
});
