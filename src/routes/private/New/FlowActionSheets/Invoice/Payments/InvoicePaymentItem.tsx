/*
 * Draws one invoice payment as a card with its number, status, options button, amount and due
 * date, and a link to the milestone details where there are any. The payment's flags decide what
 * can be pressed: `isEditable` picks between tappable fields and flat texts, and `isMilestone`
 * adds the link. The card keeps no state and leaves every action to its callbacks.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {plainPrice} from '@/core/common/money';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {getPaymentStatusStyle} from './paymentStatusStyle';

interface InvoicePaymentItemProps {
  payment: InvoicePaymentRecord;
  /** Starts with 0. */
  index: number;
  /**
   * This and `onPressDueDate` have an effect only while the payment is editable, as the flat texts
   * ignore them.
   */
  onPressAmount(): void;
  onPressDueDate(): void;
  /**
   * The options button is there for payments that can't be edited as well.
   */
  onPressOptions(): void;
  /**
   * Called from the milestone row alone, so it never fires for other payments.
   */
  onPressMilestone(): void;
}

/**
 * Both are prefixes that the index is added to.
 */
const {_PAYMENT_ITEM, _PAYMENT_ITEM_OPTIONS} = TestIds.FLOW.BUILDER.INVOICE.PAYMENT_SCHEDULE;

/**
 * People see `index + 1`, while the test IDs use the index itself. The first card shows 1, but its
 * test IDs end in 0.
 */
export function InvoicePaymentItem({payment, index, ...on}: InvoicePaymentItemProps) {
  const {paymentStatus, isEditable, isMilestone} = payment;
  // Choosing the component once lets both columns share their markup. FlatInfo takes just the
  // label and value and drops the other props, including `onPress`. Both candidates are defined
  // outside this function, so a new render keeps the mounted fields; they are replaced only when
  // `isEditable` changes.
  const Info = isEditable ? ClickableTextInput : FlatInfo;
  return (
    <View style={styles.card} testID={`${_PAYMENT_ITEM}${index}`}>
      <View style={styles.head}>
        <PaperText style={Typography.title20}>{index + 1}</PaperText>
        <PaperText style={[Typography.body14, styles.status, getPaymentStatusStyle(paymentStatus)]}>
          {paymentStatus}
        </PaperText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Options for payment ${index + 1}`}
          onPress={on.onPressOptions}
          style={({pressed}) => [styles.options, pressed && styles.pressed]}
          testID={`${_PAYMENT_ITEM_OPTIONS}${index}`}
        >
          <Icon name="dots-vertical" color={Colors.GREY._TWO} />
        </Pressable>
      </View>
      <View style={styles.infos}>
        <View style={styles.amount}>
          <Info disableErrorView label="Amount" value={plainPrice(payment.amount)} onPress={on.onPressAmount} />
        </View>
        <View style={styles.dueDate}>
          <Info disableErrorView label="Due date" value={payment.dueDate} onPress={on.onPressDueDate} />
        </View>
      </View>
      {isMilestone ? (
        <Pressable
          accessibilityRole="button"
          onPress={on.onPressMilestone}
          style={({pressed}) => [styles.milestone, pressed && styles.pressed]}
        >
          <PaperText style={[Typography.title14, {color: Colors.BLUE._THREE}]}>
            View milestone payment details
          </PaperText>
          <Icon name="chevron-right-16" color={Colors.BLUE._THREE} />
        </Pressable>
      ) : null}
    </View>
  );
}

/** Shows a value that can no longer be changed. */
const FlatInfo = ({label, value}: {label: string; value?: string}) => (
  <View style={styles.flat}>
    <PaperText style={[Typography.caption12, {color: Colors.GREY._TWO}]}>{label}</PaperText>
    <PaperText numberOfLines={1} style={Typography.body16}>
      {value}
    </PaperText>
  </View>
);

/**
 * The amount and due date share the width 4 to 5 after the gap: of 370 points, 10 go to the gap,
 * 160 to the amount and 200 to the date. A flat text takes up 70 points in height, 56 of its own
 * and a margin of 7 above and below.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 14,
    marginBottom: 12,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 8px ${Colors.BLACK.SHADOW._SIX}`,
  },
  head: {flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingRight: 4, paddingTop: 4, gap: 10},
  status: {flex: 1},
  options: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  infos: {flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingBottom: 9},
  amount: {flex: 4},
  dueDate: {flex: 5},
  flat: {
    height: 56,
    marginVertical: 7,
    paddingHorizontal: 14,
    justifyContent: 'center',
    gap: 2,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._THREE,
  },
  milestone: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
});
