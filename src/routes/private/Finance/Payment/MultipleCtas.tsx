/*
 * Offers the choice between the standard and the instant deposit while a countdown runs. The end
 * of the offer comes in as a clock time from `usePayment`, and the seconds are derived from it on
 * each tick. At zero the hook calls `setIneligible`, which changes the payment state, so
 * `BottomArea` replaces these buttons with a text.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatMoneySum} from '@/core/common/money';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {TimerCount} from '@/src/app/Components/texts/TimerCount';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payoutDay} from './paymentTexts';
import type {PaymentRecord} from './receivedPayment';
import type {PaymentViewModel} from './usePayment';

/**
 * Rounds up, so zero is reached only when the time is really over: 1500 ms left gives 2, and 200
 * ms gives 1. A time in the past gives 0 instead of a negative number.
 */
const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / 1000));

/** Calculates the seconds from the clock, because timers don't run while the app is in the background. */
function useSecondsLeft(end: number, onEnd: () => void) {
  const [seconds, setSeconds] = useState(() => secondsUntil(end));
  const tick = useLatestCallback(() => {
    setSeconds(secondsUntil(end));
    // This runs on each tick after the end until the component unmounts, so `onEnd` must tolerate
    // repeated calls. If the offer is already over at mounting, the first call comes about a
    // second later.
    if (!secondsUntil(end)) onEnd();
  });
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    // Clearing the timer stops the ticks once the buttons are gone.
    return () => clearInterval(timer);
  }, [tick]);
  return seconds;
}

export function MultipleCtas({
  payment,
  offerEndsAt,
  setIneligible,
  onPositivePress,
  onNegativePress,
}: PaymentViewModel & {payment: PaymentRecord}) {
  const secondsLeft = useSecondsLeft(offerEndsAt, setIneligible);
  // The day may be missing, and the button then reads just "KEEP STANDARD DEPOSIT".
  const day = payoutDay(payment);
  return (
    <View style={styles.area}>
      <QNActionButton
        text={`KEEP STANDARD DEPOSIT${day ? ` (EST. ${day})` : ''}`}
        theme="secondary"
        size="large"
        onPress={onNegativePress}
      />
      <QNActionButton
        text="DEPOSIT NOW"
        size="large"
        CustomLeftElement={<Icon name="instant-16" size={18} color={Colors.WHITE._ONE} />}
        onPress={onPositivePress}
      />
      <View style={styles.facts}>
        <PaperText style={styles.fact}>
          Instant Deposit charge*:{' '}
          <PaperText style={styles.value}>${formatMoneySum(payment.instantPayoutTheoreticalFee)}</PaperText>
        </PaperText>
        <PaperText style={styles.fact}>
          Time left for Instant Deposit: <TimerCount recordingTime={secondsLeft} space=" " style={styles.value} />
        </PaperText>
      </View>
      <PaperText style={[Typography.caption12, styles.note]}>*In addition to standard processing fees</PaperText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {gap: 14, paddingHorizontal: 10, paddingBottom: 20},
  facts: {alignItems: 'center', gap: 4, marginTop: 6},
  fact: {...Typography.body16, color: Colors.GREY._TWO},
  value: {...Typography.emphasis16, color: Colors.BLACK._TWO, fontVariant: ['tabular-nums']},
  note: {textAlign: 'center', color: Colors.GREY._TWO},
});
