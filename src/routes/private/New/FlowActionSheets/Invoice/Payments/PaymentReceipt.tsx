/*
 * Renders the content of a payment receipt: who it is from, what it is for, and the confirmation
 * with the amounts and dates. It is a plain function of the receipt data, without state or a sheet
 * of its own, so that its parent can place it in a container that is captured for sharing. Rows
 * without a value disappear instead of showing a placeholder.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {receiptPrice} from '@/core/common/money';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface PaymentReceiptData {
  fullName?: string;
  companyName?: string;
  companyTypeName?: string;
  email?: string;
  billTo?: string;
  projectName?: string;
  type?: string;
  date?: string;
  time?: string;
  location?: string;
  title?: string;
  numberOfPaymentsPaid?: number;
  /**
   * ViewPaymentReceipt looks up its report by this field, using the paymentId it was opened with.
   */
  invoiceId?: string;
  invoiceAmount?: number;
  gratuity?: number;
  total?: number;
  refundedAmount?: number;
  chargeDate?: string;
  dueDate?: string;
  paymentMethodType?: string;
}

/**
 * Returns undefined for a missing, zero or negative amount, which makes ReceiptInfoRow leave out
 * the row. The check has to come before formatting, since the row tests only whether its value is
 * empty, not whether a price is zero.
 */
const ifAny = (amount = 0) => (amount > 0 ? receiptPrice(amount) : undefined);

/**
 * Empty sender fields are filtered out before they become lines, so they leave no gaps. Gratuity
 * and refund are optional rows through ifAny, while the invoice amount and the total go straight
 * to receiptPrice.
 */
export const PaymentReceipt = ({receipt}: {receipt: PaymentReceiptData}) => (
  <>
    <View style={styles.section}>
      <PaperText style={[Typography.subtitle16, styles.quiet]}>From:</PaperText>
      {[receipt.fullName, receipt.companyName, receipt.companyTypeName, receipt.email].filter(Boolean).map(line => (
        <PaperText key={line} style={Typography.body16}>
          {line}
        </PaperText>
      ))}
    </View>
    <View style={styles.section}>
      <ReceiptInfoRow title="Bill To:" value={receipt.billTo} />
      <ReceiptInfoRow title="Project:" value={receipt.projectName} />
      <ReceiptInfoRow title="Type:" value={receipt.type} />
      <ReceiptInfoRow title="Date:" value={receipt.date} />
      <ReceiptInfoRow title="Time:" value={receipt.time} />
      <ReceiptInfoRow title="Location:" value={receipt.location} />
    </View>
    <View style={[styles.section, styles.last]}>
      <PaperText style={Typography.title18}>PAYMENT CONFIRMATION</PaperText>
      <PaperText style={[Typography.body16, styles.sentence]}>
        You have completed {receipt.numberOfPaymentsPaid} payments for "{receipt.title}".
      </PaperText>
      <ReceiptInfoRow isConfirmation title="INVOICE" value={receipt.invoiceId} />
      <ReceiptInfoRow isConfirmation title="INVOICE AMOUNT" value={receiptPrice(receipt.invoiceAmount)} />
      <ReceiptInfoRow isConfirmation title="GRATUITY" value={ifAny(receipt.gratuity)} />
      <ReceiptInfoRow isConfirmation title="TOTAL" value={receiptPrice(receipt.total)} />
      <ReceiptInfoRow isConfirmation title="REFUNDED AMOUNT" value={ifAny(receipt.refundedAmount)} />
      <ReceiptInfoRow isConfirmation title="CHARGE DATE" value={receipt.chargeDate} />
      <ReceiptInfoRow isConfirmation title="DUE DATE" value={receipt.dueDate} />
      <ReceiptInfoRow isConfirmation title="PAYMENT METHOD" value={receipt.paymentMethodType} />
    </View>
  </>
);

interface ReceiptInfoRowProps {
  title: string;
  value?: string;
  /** Puts the title at the start of the row, and the value at its end. */
  isConfirmation?: boolean;
}

/**
 * Serves two layouts. By default, title and value share the row in fixed proportions, so the
 * values line up under each other. With isConfirmation, they are pushed to opposite ends and the
 * value is aligned right.
 */
function ReceiptInfoRow({title, value, isConfirmation}: ReceiptInfoRowProps) {
  if (!value) return null;
  return (
    <View style={[styles.row, isConfirmation && styles.apart]}>
      <PaperText style={[Typography.emphasis14, !isConfirmation && styles.title]}>{title}</PaperText>
      <PaperText style={[Typography.body14, isConfirmation ? styles.end : styles.value]}>{value}</PaperText>
    </View>
  );
}

/**
 * The flex values 3.5 and 6.5 split what the gap leaves: in a row 332 wide, the gap takes 12, the
 * title gets 112 and the value 208.
 */
const styles = StyleSheet.create({
  section: {paddingBottom: 16, marginBottom: 16, gap: 4, borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  last: {marginBottom: 0, borderBottomWidth: 0},
  quiet: {color: Colors.GREY._TWO},
  sentence: {marginTop: 4, marginBottom: 8},
  row: {flexDirection: 'row', gap: 12},
  apart: {justifyContent: 'space-between', paddingVertical: 5},
  title: {flex: 3.5},
  value: {flex: 6.5},
  end: {flexShrink: 1, textAlign: 'right'},
});
