/*
 * Draws one option of a single choice as a pressable row with a tick at its end. The row keeps no
 * state: it reports presses, and the parent decides which row gets `isSelected`.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface ChoiceRowProps {
  isSelected: boolean;
  isDisabled?: boolean;
  selectedColor?: string;
  /** `null` hides the tick. */
  tickColor?: string | null;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /**
   * Also called when the row is already selected, so a call doesn't imply a change.
   */
  onPress(): void;
}

/**
 * Later styles win, so `selectedColor` replaces a background that comes from `style`. A disabled
 * row can still be selected and then keeps its tick.
 */
export const ChoiceRow = ({
  isSelected,
  isDisabled = false,
  selectedColor = Colors.BLUE._THREE_OPACITY_08,
  tickColor = Colors.BLUE._THREE,
  testID,
  style,
  children,
  onPress,
}: ChoiceRowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    disabled={isDisabled}
    testID={testID}
    onPress={onPress}
    style={({pressed}) => [
      styles.row,
      style,
      isSelected && {backgroundColor: selectedColor},
      (pressed || isDisabled) && styles.pressed,
    ]}
  >
    {children}
    {isSelected && tickColor ? <Icon name="check" color={tickColor} /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  pressed: {opacity: 0.6},
});
