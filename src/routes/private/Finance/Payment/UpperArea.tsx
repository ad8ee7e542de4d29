/*
 * Shows the total that the client paid as a large header, and below it the split into amount and
 * gratuity if there is a tip.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {getOptimalFontSize} from '@/core/common/getOptimalFontSize';
import {formatMoneySum, formatPaymentPrice} from '@/core/common/money';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {tipOf} from './paymentState';
import type {PaymentRecord} from './receivedPayment';

export function UpperArea({payment}: {payment: PaymentRecord}) {
  // `tipOf` gives `undefined` for less than a cent, which hides the split. An amount of 100 with a
  // tip of 15 shows both parts.
  const tip = tipOf(payment);
  // The font size depends on this finished text, including the dollar sign, and stays between 32
  // and 72.
  const total = `$${formatPaymentPrice(payment.amount, tip)}`;
  return (
    <View style={styles.area}>
      <PaperText
        accessibilityRole="header"
        style={[styles.total, {fontSize: getOptimalFontSize(total, {maxFontSize: 72, minFontSize: 32})}]}
      >
        {total}
      </PaperText>
      {tip ? (
        <PaperText style={styles.parts}>
          ${formatMoneySum(payment.amount)} <PaperText style={styles.tip}>+ ${formatMoneySum(tip)} GRATUITY</PaperText>
        </PaperText>
      ) : null}
    </View>
  );
}

const HANDLE = 28;

const styles = StyleSheet.create({
  area: {alignItems: 'center', gap: SCREEN._HEIGHT * 0.012, paddingTop: SCREEN._HEIGHT * 0.142 - HANDLE},
  total: {fontWeight: 'bold', lineHeight: 86},
  parts: {fontSize: 18, lineHeight: 22},
  tip: {fontWeight: 'bold', color: Colors.GREEN._ONE},
});
