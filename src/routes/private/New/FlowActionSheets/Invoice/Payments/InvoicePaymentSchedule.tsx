/*
 * Lists the payments of an invoice, with a button for reusing a template above them, one for
 * adding a payment below them, and the total under the list. Everything shown comes from the view
 * controller, and every press goes back to it with the payment concerned. The component changes no
 * payment itself: new values reach it through the controller, and `observer` renders it again when
 * observable values that it read have changed.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {plainPrice} from '@/core/common/money';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ListAction} from '../../Select/ListAction';
import {ReuseFromTemplateButton} from '../../Templates/ReuseFromTemplateButton';
import {InvoicePaymentItem} from './InvoicePaymentItem';
import {
  type InvoicePaymentScheduleProps,
  useInvoicePaymentScheduleViewController,
} from './useInvoicePaymentScheduleViewController';

const REUSE = 'Reuse a payment schedule from a template';

/** The web page calculates the payments, and reports the result of each change. */
export const InvoicePaymentSchedule = observer(function InvoicePaymentSchedule(props: InvoicePaymentScheduleProps) {
  // `renderItem` runs while VirtualList renders, not in this function, so what it reads isn't
  // tracked by this observer.
  const schedule = useInvoicePaymentScheduleViewController(props);
  // Read during render so that MobX can track them; read in a callback, they wouldn't cause a new
  // render. Without a grand total the foot shows the price of 0.
  const {payments, grandTotal, errorMessage} = schedule;

  // The reuse and add buttons are the list's header and footer, so they scroll with the payments.
  // The total and the error text lie outside the list and stay in view. Rows are keyed by
  // `blockId`, so a card keeps its identity when its position changes, while `index` follows the
  // new position.
  return (
    <View style={styles.screen}>
      <VirtualList
        data={payments}
        keyExtractor={payment => payment.blockId}
        ListHeaderComponent={
          <View style={styles.reuse}>
            <ReuseFromTemplateButton type="invoice" onPress={schedule.reuse}>
              {REUSE}
            </ReuseFromTemplateButton>
          </View>
        }
        renderItem={({item, index}) => (
          <InvoicePaymentItem
            payment={item}
            index={index}
            onPressAmount={() => schedule.editAmount(item, index)}
            onPressDueDate={() => schedule.editDueDate(item, index)}
            onPressOptions={() => schedule.showOptions(item, index)}
            onPressMilestone={() => schedule.showMilestone(item)}
          />
        )}
        ListFooterComponent={
          <View testID={TestIds.FLOW.BUILDER.INVOICE.PAYMENT_SCHEDULE._ADD_PAYMENT_ITEM}>
            <ListAction label="Add payment" onPress={schedule.addPayment} />
          </View>
        }
      />
      <View style={styles.foot}>
        <View style={styles.total}>
          <PaperText style={Typography.display24}>Total</PaperText>
          <PaperText style={Typography.display24}>{plainPrice(grandTotal ?? 0)}</PaperText>
        </View>
        {errorMessage ? <PaperText style={[Typography.subtitle14, styles.error]}>{errorMessage}</PaperText> : null}
      </View>
    </View>
  );
});

/**
 * The screen fills the height it is given, and the foot takes only what its content needs.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  reuse: {paddingHorizontal: 14, paddingVertical: 6},
  foot: {
    paddingHorizontal: 14,
    paddingTop: 14,
    paddingBottom: 24,
    gap: 4,
    borderTopWidth: 1,
    borderColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  total: {flexDirection: 'row', justifyContent: 'space-between'},
  error: {fontWeight: 'bold', color: Colors._QUILLNEST_RED},
});
