/*
 * Draws one payment of the plan as a card with an editable amount, a due date button, the invoice
 * text and the status. Amount edits go through the row passed in, while date and menu presses are
 * left to the callbacks. The card has a fixed height taken from heightOf, which usePaymentPlan
 * also uses to work out scroll offsets. The rule for what may be edited is shared in the same way,
 * through canEditPayment.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaymentController} from '@/controllers/ClassicFiles/PaymentController';
import type {RowEdits} from '@/controllers/ClassicFiles/RowEdits';
import {ordinalSuffixOf} from '@/core/common/counts';
import {formatPriceWithCurrency} from '@/core/common/money';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EditCard} from '../EditCard';
import {EditField} from '../EditField';
import {depositLine} from './depositLine';
import {paymentActions} from './paymentActions';

interface PaymentCardProps {
  row: RowEdits;
  payment: NonRealmPayment;
  file: NonRealmWorkspaceFile;
  /** The position of the payment in the plan, starting at 1. */
  index: number;
  /**
   * The due date is already formatted by the caller. It serves as both the visible text and part
   * of the accessibility label.
   */
  dueText: string;
  onDatePress(): void;
  onMenuPress(): void;
}

/**
 * Used in both heightOf and the card's bottom margin, so the two can't drift apart. The heights
 * come to 136 for a plain card and 157 for one with a deposit line.
 */
const GAP = 10;

/** The height of a card with the gap below it. A card with an estimated deposit date has one more line. */
export const heightOf = (payment: NonRealmPayment, file: NonRealmWorkspaceFile) =>
  GAP + (depositLine(payment, file) ? 147 : 126);

/**
 * Both the file and the payment must allow the edit: once a payment can show a receipt, its amount
 * and date are fixed even in an editable file. The card uses this for its controls and
 * usePaymentPlan passes it on with the row's edits, so both follow one rule.
 */
export const canEditPayment = (payment: NonRealmPayment, file: NonRealmWorkspaceFile) =>
  file.canEdit() && !payment.allowShowReceipt();

export const PaymentCard = observer(function PaymentCard({
  row,
  payment,
  file,
  index,
  dueText,
  onDatePress,
  onMenuPress,
}: PaymentCardProps) {
  // For index 2 this gives "2nd payment", which tells the controls of different cards apart in a
  // screen reader.
  const name = `${ordinalSuffixOf(index)} payment`;
  const canEdit = canEditPayment(payment, file);
  // The same function and arguments decide the entries in showPaymentMenu, so a card gets a menu
  // label only if the menu would have something in it.
  const hasMenu = paymentActions(payment, file.canEdit()).length > 0;
  const status = PaymentController.getStatus(payment, file).paymentStatusLabel;
  const deposit = depositLine(payment, file);
  // The height set here must match what is drawn. A new line or a larger font needs new numbers in
  // heightOf, or the content won't fit and the scroll offsets will be wrong. When the payment
  // can't be edited, the due date loses its button role, label and background and stays as plain
  // text.
  return (
    <EditCard
      row={row}
      menuLabel={hasMenu ? `Options for the ${name}` : undefined}
      onMenuPress={onMenuPress}
      style={[styles.card, {height: heightOf(payment, file) - GAP}]}
    >
      <View style={[styles.line, styles.labels]}>
        <PaperText style={[Typography.title14, styles.amountLabel]}>AMOUNT</PaperText>
        <PaperText style={[Typography.title14, styles.quiet]}>DUE DATE</PaperText>
      </View>
      <View style={styles.line}>
        <EditField
          row={row}
          field="grandTotal"
          label={`${name} amount`}
          placeholder="$0"
          canEdit={canEdit}
          settledText={formatPriceWithCurrency(payment.grandTotal)}
          style={styles.amount}
        />
        <Pressable
          accessibilityRole={canEdit ? 'button' : undefined}
          accessibilityLabel={canEdit ? `${name} due date, ${dueText}` : undefined}
          disabled={!canEdit}
          onPress={onDatePress}
          style={({pressed}) => [styles.date, canEdit && styles.choice, pressed && {opacity: 0.6}]}
        >
          <PaperText numberOfLines={2} style={Typography.body16}>
            {dueText}
          </PaperText>
        </Pressable>
      </View>
      <View style={[styles.line, styles.apart]}>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.invoice]}>
          {payment.invoice}
        </PaperText>
        <PaperText style={[Typography.title14, PaymentController.getStatusStyle(status)]}>
          {PaymentController.getStatusText(status)}
        </PaperText>
      </View>
      {deposit ? <PaperText style={[Typography.caption12, styles.deposit]}>{deposit}</PaperText> : null}
    </EditCard>
  );
});

/**
 * The AMOUNT label and the amount field are both 108 wide, which keeps the DUE DATE label lined up
 * with the date below it.
 */
const styles = StyleSheet.create({
  card: {marginBottom: GAP, paddingTop: 12, paddingBottom: 12, borderRadius: 8, gap: 6},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  labels: {height: 28},
  apart: {justifyContent: 'space-between'},
  amountLabel: {width: 108, color: Colors.GREY._TWO},
  quiet: {color: Colors.GREY._TWO},
  amount: {width: 108, fontSize: 18},
  date: {flex: 1, minHeight: 44, justifyContent: 'center'},
  choice: {paddingHorizontal: 10, borderRadius: 4, backgroundColor: Colors.WHITE._THREE},
  invoice: {flexShrink: 1, color: Colors.GREY._TWO},
  deposit: {textAlign: 'right', color: Colors.GREY._TWO},
});
