/*
 * Draws a checkbox as a pressable area of 44 by 44 around an icon. It keeps no state of its own:
 * `status` picks the icon, and a press only calls `onPress`, so the box changes when the parent
 * passes a new `status`.
 */
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {getTheme} from '@/src/app/Components/colors/getTheme';
import {Icon} from '@/src/app/Components/images/Icon';

interface PaperCheckboxProps {
  status: 'checked' | 'unchecked';
  onPress?(): void;
  disabled?: boolean;
  /**
   * Colors the checked icon only. The outline of an unchecked box stays grey.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function PaperCheckbox({
  status,
  disabled = false,
  color = getTheme().colors.primary,
  style,
  ...props
}: PaperCheckboxProps) {
  const isChecked = status === 'checked';
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      disabled={disabled}
      style={({pressed}) => [styles.place, (pressed || disabled) && styles.pale, style]}
      {...props}
    >
      <Icon
        name={isChecked ? 'checkbox-marked' : 'checkbox-blank-outline'}
        color={isChecked ? color : Colors.GREY._THREE}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pale: {opacity: 0.6},
});
