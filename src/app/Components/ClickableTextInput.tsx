import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';

interface ClickableTextInputProps {
  value: string | number | null | undefined;
  onPress?(): void;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  /** A disabled field shows its placeholder in place of its value. */
  showPlaceholderWhenDisabled?: boolean;
  /** Name of a drawing for the field's right end. */
  icon?: string;
  iconColor?: string;
  error?: string | null;
  disableErrorView?: boolean;
  testID?: string;
}

/** Looks like a field and acts as a button: what it holds is chosen, not typed. */
export const ClickableTextInput = ({
  value,
  onPress,
  label,
  disabled = false,
  icon,
  iconColor = Colors.BLUE._THREE,
  testID,
  ...props
}: ClickableTextInputProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[label, value].filter(part => part || part === 0).join(', ')}
    disabled={disabled || !onPress}
    onPress={onPress}
    testID={testID}
    style={({pressed}) => pressed && styles.pressed}
  >
    <View aria-hidden style={styles.field}>
      <PresetTextInput
        {...props}
        value={value}
        label={label}
        disabled={disabled}
        editable={false}
        focusable={false}
        tabIndex={-1}
        returnKeyType="done"
        icon={icon && <Icon name={icon} color={disabled ? Colors.GREY._FOUR : iconColor} />}
      />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: {opacity: 0.6},
  field: {pointerEvents: 'none'},
});
