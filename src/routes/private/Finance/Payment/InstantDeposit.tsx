/*
 * Confirms that an instant deposit was started and shows the amount that goes to the debit card.
 * It has no state of its own and reads only `qnVendorTransferAmount` from the payment.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatMoneySum} from '@/core/common/money';
import {AnimatedView} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {PaymentRecord} from './receivedPayment';

/**
 * The icon animates at once and the texts fade in after 1000 ms, so the two effects follow each
 * other. The live region lets a screen reader announce the title without interrupting what it's
 * saying. The amount is the transferred sum, not the `amount` that the client paid.
 */
export const InstantDeposit = ({payment}: {payment: PaymentRecord}) => (
  <View style={styles.card}>
    <AnimatedView animation="zoomInUp">
      <Icon name="instant-deposit" size={48} color={Colors.BLUE._THREE} />
    </AnimatedView>
    <AnimatedView animation="fadeIn" delay={1000} style={styles.texts}>
      <PaperText accessibilityLiveRegion="polite" style={Typography.title18}>
        Instant Deposit initiated
      </PaperText>
      <PaperText style={styles.text}>Your funds are being transferred to your debit card.</PaperText>
      <PaperText style={styles.text}>
        Total deposit amount:{' '}
        <PaperText style={Typography.subtitle14}>${formatMoneySum(payment.qnVendorTransferAmount)}</PaperText>
      </PaperText>
      <PaperText style={[styles.text, styles.note]}>Instant Deposit and processing fees applied.</PaperText>
    </AnimatedView>
  </View>
);

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: 14, paddingHorizontal: 16},
  texts: {alignItems: 'center', gap: 4},
  text: {...Typography.body14, textAlign: 'center'},
  note: {marginTop: 12, color: Colors.GREY._TWO},
});
