/*
 * Draws an amount of money on one line, with the whole units large and the cents at half their
 * size.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {getOptimalFontSize} from '@/core/common/getOptimalFontSize';
import {type Cents, formatCents} from '@/core/common/money';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface PriceProps {
  /** The amount without a minus sign, see `isNegative`. */
  amountInCents: Cents;
  currency: string;
  color?: string;
  isNegative?: boolean;
  style?: StyleProp<TextStyle>;
}

export function Price({
  amountInCents,
  currency,
  color = NewBrandColors._OFF_BLACK._ONE,
  isNegative = false,
  style,
}: PriceProps) {
  // Needs a text with a point, as in "25.00": without one, `cents` is undefined and the small text
  // shows just a point.
  const [whole, cents] = formatCents(amountInCents).split('.');
  const amount = `${isNegative ? '–' : ''}${currency}${whole}`;
  // The cents aren't counted when the size is chosen, so a result of 48 gives cents of 24.
  const fontSize = getOptimalFontSize(amount, {maxFontSize: 48, minFontSize: 24});

  return (
    <PaperText numberOfLines={1} style={[styles.amount, {fontSize, color}, style]}>
      {amount}
      <PaperText style={[styles.amount, styles.cents, {fontSize: fontSize / 2, color}]}>.{cents}</PaperText>
    </PaperText>
  );
}

const styles = StyleSheet.create({
  amount: {fontFamily: FONTS._PROXIMA_NOVA, fontWeight: '600', lineHeight: 60, fontVariant: ['tabular-nums']},
  cents: {lineHeight: 30},
});
