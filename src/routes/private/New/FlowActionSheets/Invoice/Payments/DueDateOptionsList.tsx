/*
 * Lists the due date options as choice rows under a heading that says which payment is being
 * changed. The marked row is the one whose type equals the payment's `dateCalcType`. Nothing is
 * stored here: a press reports the type to the parent, and the mark moves when a changed payment
 * comes in.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {EDateCalcType} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {DUE_DATE_OPTIONS} from './dueDates';
import type {EditedPayment} from './PaymentScheduleEditAmount';

const {_EDIT_DUE_DATE_OPTION} = TestIds.FLOW.BUILDER.INVOICE.PAYMENT_SCHEDULE;

/**
 * `paymentIndex` is shown as it is, so it has to count from 1: 2 and 3 read "Payment 2 of 3".
 */
interface DueDateOptionsListProps extends EditedPayment {
  onDueDateSelected(type: EDateCalcType): void;
}

/**
 * The type is both the React key and the end of the test ID, so it may occur only once in
 * DUE_DATE_OPTIONS. A payment whose type isn't among them leaves all rows unmarked.
 */
export const DueDateOptionsList = ({
  payment,
  paymentIndex,
  totalPayments,
  onDueDateSelected,
}: DueDateOptionsListProps) => (
  <View style={styles.page}>
    <View style={styles.head}>
      <Header style={styles.title}>
        Payment {paymentIndex} of {totalPayments}
      </Header>
      <PaperText style={[Typography.body16, styles.quiet]}>Change due date to... </PaperText>
    </View>
    {DUE_DATE_OPTIONS.map(({title, description, type}) => (
      <ChoiceRow
        key={type}
        isSelected={type === payment.dateCalcType}
        onPress={() => onDueDateSelected(type)}
        testID={`${_EDIT_DUE_DATE_OPTION}_${type}`}
      >
        <View style={styles.texts}>
          <PaperText style={Typography.title16}>{title}</PaperText>
          <PaperText style={[Typography.body14, styles.quiet]}>{description}</PaperText>
        </View>
      </ChoiceRow>
    ))}
  </View>
);

/**
 * `flex: 1` keeps a long description within the row, where it wraps.
 */
const styles = StyleSheet.create({
  page: {paddingBottom: 14},
  head: {paddingHorizontal: 14, paddingBottom: 12},
  title: {marginBottom: 4},
  texts: {flex: 1, gap: 2},
  quiet: {color: Colors.GREY._TWO},
});
