/*
 * Draws the account balance in one of three forms: a shimmer while the amount is undefined, a
 * counting amount on the first load, and a plain amount otherwise. A balance of 0 is a loaded
 * value and is shown as such.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import type {Cents} from '@/core/common/money';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Price} from '../TransactionDetails/Price';
import {useCountUp} from './useCountUp';

interface BalanceProps {
  /** Missing until the balance is loaded. */
  cents?: Cents;
  /** True if the balance is loaded for the first time. The amount then counts up. */
  isNew: boolean;
}

const WHITE = Colors.WHITE._ONE;

/**
 * Sign and size travel separately: -1250 cents becomes 1250 with isNegative true, and zero counts
 * as not negative.
 */
const Amount = ({cents}: {cents: Cents}) => (
  <Price amountInCents={Math.abs(cents) as Cents} isNegative={cents < 0} currency="$" color={WHITE} />
);

/**
 * A component of its own, because a hook can't be called in one branch of Balance. Counting starts
 * when it mounts: at step 10 of 50, 12345 cents shows as 2469.
 */
const CountedAmount = ({cents}: {cents: Cents}) => <Amount cents={useCountUp(cents) as Cents} />;

export const Balance = ({cents, isNew}: BalanceProps) => (
  <View style={styles.block}>
    {cents === undefined ? (
      <View style={styles.room}>
        <Shimmer width={200} height={36} backgroundColor={Colors.WHITE._OPACITY_15} />
      </View>
    ) : isNew ? (
      <CountedAmount cents={cents} />
    ) : (
      <Amount cents={cents} />
    )}
    <PaperText style={[Typography.body16, styles.label]}>Available balance</PaperText>
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 8,
    paddingBottom: 28,
    paddingHorizontal: 16,
    backgroundColor: NewBrandColors._OFF_BLACK._ONE,
  },
  room: {height: 60, justifyContent: 'center'},
  label: {color: WHITE},
});
