/*
 * Shows the options of one invoice payment, with its position, status and ID above them and notes
 * below. The view controller hook supplies the sheet props and the options, so which actions exist
 * and what they do is decided there. This component only lays them out, and leaves out the ID and
 * the notes when the payment has none.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PaymentStatusTitleElement} from './PaymentStatusTitleElement';
import {
  type PaymentOptionsData,
  useInvoicePaymentItemOptionsViewController,
} from './useInvoicePaymentItemOptionsViewController';

export function InvoicePaymentItemOptions({componentId, data}: {componentId: string; data: PaymentOptionsData}) {
  // `paymentIndex` is shown without adding 1, so unlike the index of the cards in the list it has
  // to start with 1.
  const {payment, paymentIndex, totalPayments} = data;
  // Every option brings its own `onPress`. Titles serve as keys, so two options of one payment
  // can't share a title.
  const {sheetProps, options} = useInvoicePaymentItemOptionsViewController(componentId, data);
  // `isAutoPay` decides whether the `autoPay` texts are shown, but `autoPay` itself may be absent,
  // hence the optional access. The foot has a border line, so it is rendered only if there is an
  // automatic payment or a bottom text; otherwise a bare line would remain.
  const {paymentId, isAutoPay, autoPay, bottomText} = payment;

  return (
    <UltraActionSheet {...sheetProps}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <Header style={styles.title}>
            Payment {paymentIndex} of {totalPayments}
          </Header>
          <PaymentStatusTitleElement status={payment.paymentStatus} />
        </View>
        {paymentId ? <PaperText style={[Typography.body14, styles.quiet]}>Payment ID: {paymentId}</PaperText> : null}
      </View>
      {options.map(option => (
        <SheetRow key={option.title} item={option} onPress={option.onPress} />
      ))}
      {isAutoPay || bottomText ? (
        <View style={styles.foot}>
          {isAutoPay ? (
            <>
              <PaperText style={[Typography.emphasis14, styles.quiet]}>{autoPay?.title}</PaperText>
              <PaperText style={[Typography.body14, styles.quiet]}>{autoPay?.description}</PaperText>
            </>
          ) : null}
          {bottomText ? <PaperText style={[Typography.body14, styles.quiet]}>{bottomText}</PaperText> : null}
        </View>
      ) : null}
      <View style={styles.end} />
    </UltraActionSheet>
  );
}

/**
 * The title's bottom margin is set to 0, as a margin there would push it off centre beside the
 * status.
 */
const styles = StyleSheet.create({
  head: {paddingHorizontal: 14, paddingBottom: 10, gap: 6},
  titleRow: {flexDirection: 'row', alignItems: 'center'},
  title: {marginBottom: 0},
  quiet: {color: Colors.GREY._TWO},
  foot: {marginTop: 8, marginHorizontal: 14, paddingTop: 14, gap: 4, borderTopWidth: 1, borderColor: Colors.GREY._ONE},
  end: {height: 20},
});
