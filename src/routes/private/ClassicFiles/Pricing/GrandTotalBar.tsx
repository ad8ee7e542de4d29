/*
 * Shows the total price of a file in a bar that opens the grand total screen when pressed. It
 * disappears while the keyboard is open, which leaves more room for the card being edited.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {openViewGrandTotal} from '@/controllers/ClassicFiles/payableScreens';
import {formatPriceWithCurrency} from '@/core/common/money';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {useKeyboardHeight} from '@/src/app/Components/screens/useKeyboardHeight';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const GrandTotalBar = observer(function GrandTotalBar({file}: {file: NonRealmWorkspaceFile}) {
  // The hook runs before the return, so the order of hooks stays the same with and without the
  // bar. The test is against undefined, so a reported height of 0 hides the bar too.
  if (useKeyboardHeight() !== undefined) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => void openViewGrandTotal(file)}
      style={({pressed}) => [styles.bar, pressed && styles.pressed]}
    >
      <PaperText style={Typography.title20}>Grand Total</PaperText>
      <PaperText style={[Typography.title20, styles.amount]}>{formatPriceWithCurrency(file.getTotalPrice())}</PaperText>
    </Pressable>
  );
});

/**
 * The shadow has a negative vertical offset because it has to fall upwards, on the list above the
 * bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 15,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 -2px 8px ${Colors.BLACK.SHADOW._SIX}`,
  },
  pressed: {opacity: 0.9},
  amount: {fontVariant: ['tabular-nums']},
});
