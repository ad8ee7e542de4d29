/*
 * Draws one payment of the list, with its number, status and options button on the first line and
 * its amount and due date on the second. It holds no state: presses go to the parent through three
 * callbacks, and a changed value comes back in the `payment` prop.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {ListedPayment} from './ListedPayment';

interface PaymentRowProps {
  payment: ListedPayment;
  /**
   * The amount and date only look like inputs. A press on either is reported here, and the editing
   * happens in a sheet that the parent opens.
   */
  onPressAmount(): void;
  onPressDueDate(): void;
  onPressOptions(): void;
}

/**
 * Number 2 with the status 'unpaid' reads "2 UNPAID". Without a status the number stands alone, as
 * React renders nothing for undefined.
 */
export const PaymentRow = ({payment, onPressAmount, onPressDueDate, onPressOptions}: PaymentRowProps) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <PaperText style={[Typography.title16, styles.status]}>
        {payment.paymentNumber} {payment.status?.toUpperCase()}
      </PaperText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Options for the ${payment.title}`}
        onPress={onPressOptions}
        style={({pressed}) => [styles.options, pressed && {opacity: 0.6}]}
      >
        <Icon name="dots-vertical" color={Colors.GREY._TWO} />
      </Pressable>
    </View>
    <View style={styles.line}>
      <View style={styles.amount}>
        <ClickableTextInput disableErrorView label="Amount" value={payment.amount} onPress={onPressAmount} />
      </View>
      <View style={styles.date}>
        <ClickableTextInput disableErrorView label="Due date" value={payment.date} onPress={onPressDueDate} />
      </View>
    </View>
  </View>
);

/**
 * The options button is 44 wide and high to give a small icon a comfortable touch area. The date
 * gets twice the width of the amount.
 */
const styles = StyleSheet.create({
  row: {paddingHorizontal: 14, paddingVertical: 8, borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  line: {flexDirection: 'row', alignItems: 'center', gap: 10},
  status: {flex: 1},
  options: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  amount: {flex: 1},
  date: {flex: 2},
});
