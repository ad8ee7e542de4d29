import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface ChoiceRowProps {
  isSelected: boolean;
  isDisabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  onPress(): void;
}

/** One of several values to choose from. The present one has a violet wash and a tick. */
export const ChoiceRow = ({isSelected, isDisabled = false, testID, style, children, onPress}: ChoiceRowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    disabled={isDisabled}
    testID={testID}
    onPress={onPress}
    style={({pressed}) => [styles.row, style, isSelected && styles.selected, (pressed || isDisabled) && styles.pressed]}
  >
    {children}
    {isSelected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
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
  selected: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
});
