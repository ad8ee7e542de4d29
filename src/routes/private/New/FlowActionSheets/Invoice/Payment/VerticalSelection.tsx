/*
 * Draws payment methods as a column of radio buttons, where the caller holds the selection. A
 * disabled row stays pressable on purpose: its press goes to `onPressDisabled` instead of
 * `onSelect`, so the member learns the reason instead of getting no response.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {PaymentMethod} from './paymentMethods';

interface VerticalSelectionProps {
  data: readonly PaymentMethod[];
  onSelect(method: PaymentMethod): void;
  /** Explains why the method isn't available. */
  onPressDisabled(): void;
}

export const VerticalSelection = ({data, onSelect, onPressDisabled}: VerticalSelectionProps) => (
  <View accessibilityRole="radiogroup" style={styles.column}>
    {data.map(item => (
      <Item key={item.text} item={item} onPress={() => (item.isDisabled ? onPressDisabled() : onSelect(item))} />
    ))}
  </View>
);

function Item({item: {text, icon, isSelected, isDisabled}, onPress}: {item: PaymentMethod; onPress(): void}) {
  // A method can be selected and disabled at once, for example if "Bank transfer only" was chosen
  // and the invoice now repeats after a few days. Grey then wins over the blue mark, and the row
  // gets no highlighted background.
  const isMarked = isSelected && !isDisabled;
  const color = isDisabled ? Colors.GREY._THREE : isMarked ? Colors.BLUE._THREE : Colors.BLACK._TWO;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({pressed}) => [styles.item, isMarked && styles.marked, pressed && {opacity: 0.6}]}
    >
      <Icon name={icon} color={color} />
      <PaperText style={[Typography.body16, {color}]}>{text}</PaperText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: {borderWidth: 1, borderColor: Colors.GREY._FOUR, borderRadius: 6, overflow: 'hidden'},
  item: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 12},
  marked: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
});
