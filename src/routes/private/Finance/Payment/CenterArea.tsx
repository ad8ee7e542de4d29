/*
 * Shows who paid, for which project, and how the payment fits into its plan or recurring invoice.
 * The texts come from the payment record, while `status` and `paymentState` decide whether the
 * standard deposit day is added to them. Pressing the project name hands control to
 * `openWorkspace` of the view model.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PAYMENT_STATE} from './paymentState';
import {getInfoString, getRecurringRule, payoutDay} from './paymentTexts';
import type {ItemContainer} from './receivedPayment';
import type {PaymentViewModel} from './usePayment';

const {DEBIT_CARD_ELIGIBLE, DEBIT_CARD_INITIATED} = PAYMENT_STATE;
/**
 * In these states the day isn't shown here: an open offer has it on its "keep" button, and a
 * started instant deposit doesn't wait for it. The type is `number[]` because `includes` must
 * accept the plain number in `paymentState`.
 */
const AT_ONCE: readonly number[] = [DEBIT_CARD_ELIGIBLE, DEBIT_CARD_INITIATED];

type CenterAreaProps = Pick<PaymentViewModel, 'status' | 'paymentState' | 'openWorkspace'> & {
  itemContainer: ItemContainer;
};

export function CenterArea({itemContainer, status, paymentState, openWorkspace}: CenterAreaProps) {
  const {paymentContainer, eventName, username} = itemContainer;
  const {payment} = paymentContainer;
  // `||` also skips an empty `username`, so the name in the payment is used then.
  const payer = username || payment.paymentPayerName;
  // While a claim is running the day stays hidden, because the outcome isn't known yet. When an
  // offer runs out, the state becomes `DEBIT_CARD_TOO_LATE` and the day appears.
  const day = status === 'idle' && !AT_ONCE.includes(paymentState) ? payoutDay(payment) : undefined;
  return (
    <View style={styles.area}>
      {payer ? (
        <PaperText numberOfLines={2} style={[Typography.display24, styles.text]}>
          {payer}
        </PaperText>
      ) : null}
      {eventName ? (
        <Pressable
          accessibilityRole="button"
          onPress={openWorkspace}
          style={({pressed}) => [styles.project, pressed && styles.pressed]}
        >
          <PaperText numberOfLines={2} style={styles.projectName}>
            {eventName}
          </PaperText>
          <View style={styles.circle}>
            <Icon name="chevron-right-16" color={Colors.GREY._NINE} />
          </View>
        </Pressable>
      ) : null}
      <PaperText style={[Typography.body16, styles.text, styles.line]}>
        {getInfoString(paymentContainer)}
        {day ? ` Standard deposit, est.\n${day}.` : ''}
      </PaperText>
      {payment.isRecurringPayment && payment.recurringSchedule ? (
        <PaperText style={[Typography.body14, styles.text, styles.rule]}>
          {getRecurringRule(payment.recurringSchedule)}
        </PaperText>
      ) : null}
    </View>
  );
}

/**
 * Sizes follow the screen: at a height of 1000, the info line starts 69 - 8 = 61 below the
 * project.
 */
const styles = StyleSheet.create({
  area: {alignItems: 'center'},
  text: {width: SCREEN._WIDTH - 40, textAlign: 'center'},
  project: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    maxWidth: SCREEN._WIDTH - 92,
  },
  pressed: {opacity: 0.6},
  projectName: {flexShrink: 1, fontSize: 18, lineHeight: 24, textAlign: 'center'},
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 6px rgba(0,18,71,.16)',
  },
  line: {marginTop: SCREEN._HEIGHT * 0.069 - 8, color: Colors.GREY._TWO},
  rule: {marginTop: 16, color: Colors.GREY._TWO},
});
