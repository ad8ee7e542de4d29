/*
 * Shows what the member can do about an instant deposit, chosen from `status` and `paymentState`.
 * A running request takes precedence over the payment state, then come the two buttons of an open
 * offer, then the confirmation of a started deposit. The remaining states share `PaymentText`,
 * which may show nothing.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {InstantDeposit} from './InstantDeposit';
import {MultipleCtas} from './MultipleCtas';
import {PAYMENT_STATE} from './paymentState';
import type {PaymentRecord} from './receivedPayment';
import type {PaymentViewModel} from './usePayment';

export function BottomArea({payment, ...props}: PaymentViewModel & {payment: PaymentRecord}) {
  const {status, paymentState} = props;
  // The sheet renders this area once a payment is there, so "loading" here means that a claim is
  // running. The spinner replaces the buttons, which prevents a second claim.
  if (status === 'loading') {
    return (
      <View style={styles.waiting}>
        <Spinner size={48} />
      </View>
    );
  }
  if (paymentState === PAYMENT_STATE.DEBIT_CARD_ELIGIBLE) return <MultipleCtas {...props} payment={payment} />;
  return (
    <View style={styles.rest}>
      {paymentState === PAYMENT_STATE.DEBIT_CARD_INITIATED ? (
        <InstantDeposit payment={payment} />
      ) : (
        <PaymentText {...props} />
      )}
    </View>
  );
}

function PaymentText({
  paymentState,
  onLearnMorePressed,
}: Pick<PaymentViewModel, 'paymentState' | 'onLearnMorePressed'>) {
  if (paymentState === PAYMENT_STATE.DEBIT_CARD_TOO_LATE) {
    return (
      <PaperText style={styles.text}>
        This payment was made more than 24 hours ago and is no longer eligible for Instant Deposit. Please expect
        standard credit card deposit times.
      </PaperText>
    );
  }
  // Without an offer to explain, for example in `NO_DEBIT_CARD_DEFAULT`, there is no text.
  if (paymentState !== PAYMENT_STATE.NO_DEBIT_CARD_ADD) return null;
  return (
    <LinkableText
      fullText="Payment eligible for Instant Deposit. Add a debit card to receive funds. Learn more."
      clickableTexts={[{text: 'Learn more.', onPress: onLearnMorePressed}]}
      defaultStyle={styles.text}
      clickableTextStyle={styles.link}
    />
  );
}

/**
 * The spinner is 48 high, so subtracting 24 puts its centre a sixth of the screen height above the
 * bottom: at a height of 840, 116 + 24 = 140.
 */
const styles = StyleSheet.create({
  waiting: {alignItems: 'center', paddingBottom: SCREEN._HEIGHT / 6 - 24},
  rest: {paddingBottom: 86},
  text: {...Typography.body16, textAlign: 'center', paddingHorizontal: 21, marginBottom: 30},
  link: {paddingHorizontal: 0, marginBottom: 0, fontWeight: '600'},
});
