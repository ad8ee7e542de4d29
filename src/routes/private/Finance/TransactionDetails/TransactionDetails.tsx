/*
 * Draws the head of a transaction's details as a centred column: the date, the price, the card
 * with its merchant, the category and a note. Parts without a value are left out, apart from the
 * date. It keeps no state and takes ready values from its caller; the amount goes on to Price,
 * where `isExpense` decides the minus sign.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {Cents} from '@/core/common/money';
import {DateUtils} from '@/core/DateUtil';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Price} from './Price';

interface TransactionDetailsProps {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * If formatting gives null or undefined, this text is shown as it came.
   */
  date: string;
  /**
   * Undefined leaves the price out. Zero is still drawn, because the check compares with
   * undefined.
   */
  amountInCents?: Cents;
  currency: string;
  isExpense?: boolean;
  /**
   * Drawn only together with `merchant`: if either is missing or empty, both lines are left out.
   */
  cardLast4Digits?: string;
  merchant?: string;
  category?: string;
  captions?: string;
}

export const TransactionDetails = ({
  containerStyle,
  date,
  amountInCents,
  currency,
  isExpense = false,
  cardLast4Digits,
  merchant,
  category,
  captions,
}: TransactionDetailsProps) => (
  <View style={[styles.column, containerStyle]}>
    <PaperText style={Typography.body16}>{DateUtils.formatDate(date, 'MMM DD, YYYY | hh:mm') ?? date}</PaperText>
    {amountInCents === undefined ? null : (
      <Price amountInCents={amountInCents} currency={currency} isNegative={isExpense} style={styles.apart} />
    )}
    {cardLast4Digits && merchant ? (
      <>
        <PaperText numberOfLines={1} style={[Typography.body16, styles.apart]}>
          Debit card: •••• {cardLast4Digits}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body16, styles.near]}>
          Merchant: {merchant}
        </PaperText>
      </>
    ) : null}
    {category ? <PaperText style={[Typography.body16, styles.near]}>Category: {category}</PaperText> : null}
    {captions ? (
      <View style={styles.captions}>
        <Icon name="info-16" size={16} color={Colors.GREY._NINE} />
        <PaperText style={[Typography.caption12, styles.caption]}>{captions}</PaperText>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', backgroundColor: Colors.WHITE._THREE},
  apart: {marginTop: 12},
  near: {marginTop: 4},
  captions: {flexDirection: 'row', gap: 8, marginTop: 24},
  caption: {flexShrink: 1, color: Colors.GREY._TWO},
});
