/*
 * Lays a see-through button over a text field that can't be edited, so the field keeps its look
 * while a tap calls `onPress`. The field below ignores touches and is hidden from screen readers,
 * so the button carries the label and the value for them. The clear button is rendered last,
 * because it has to lie above the large button to receive its own taps. The error line is drawn
 * here, below the field, and the inner field's own line is turned off.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FieldNote} from '@/src/app/Components/fields/FieldNote';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {Icon} from '@/src/app/Components/images/Icon';

interface ClickableTextInputProps {
  /**
   * For screen readers 0 is a value: with the label "Guests" the button reads "Guests, 0". Null,
   * undefined and an empty text are left out.
   */
  value: string | number | null | undefined;
  /**
   * Without it the button is disabled, but the field doesn't get the disabled look.
   */
  onPress?(): void;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  /** If the field is disabled, it shows its placeholder instead of its value. */
  showPlaceholderWhenDisabled?: boolean;
  icon?: string;
  iconColor?: string;
  error?: string | null;
  disableErrorView?: boolean;
  /** If given, a filled field has a button that empties it, instead of the icon. */
  onClear?(): void;
  testID?: string;
}

/** Looks like a text field but works like a button: the member selects the value instead of typing it. */
export const ClickableTextInput = memoDeep(function ClickableTextInput({
  value,
  onPress,
  label,
  disabled = false,
  icon,
  iconColor = Colors.BLUE._THREE,
  error,
  disableErrorView,
  onClear,
  testID,
  ...props
}: ClickableTextInputProps) {
  // Also decides what the field shows at its end: while this is true, an empty view takes the
  // place of the icon, so that the text doesn't run under the clear button.
  const canClear = !!onClear && !!value && !disabled;

  return (
    <View>
      <View aria-hidden style={styles.field}>
        <PresetTextInput
          {...props}
          value={value}
          label={label}
          disabled={disabled}
          error={error}
          disableErrorView
          editable={false}
          focusable={false}
          contentStyle={styles.text}
          tabIndex={-1}
          returnKeyType="done"
          icon={
            canClear ? (
              <View style={styles.roomToClear} />
            ) : (
              icon && <Icon name={icon} color={disabled ? Colors.GREY._FOUR : iconColor} />
            )
          }
        />
      </View>
      {disableErrorView ? null : <FieldNote error={error} />}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[label, value].filter(part => part || part === 0).join(', ')}
        disabled={disabled || !onPress}
        onPress={onPress}
        testID={testID}
        style={({pressed}) => [styles.button, pressed && styles.veiled]}
      />
      {canClear ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Clear ${label?.toLowerCase()}`}
          onPress={onClear}
          style={({pressed}) => [styles.clear, pressed && styles.veiled]}
        >
          <Icon name="close" size={20} color={Colors.GREY._TWO} />
        </Pressable>
      ) : null}
    </View>
  );
});

/**
 * The two buttons are positioned by hand and have to move together. The large one is centered at 7
 * + 56 / 2 = 35, and the clear button at 13 + 44 / 2 = 35.
 */
const styles = StyleSheet.create({
  field: {pointerEvents: 'none'},
  text: {textOverflow: 'ellipsis'} as object,
  button: {position: 'absolute', left: 0, right: 0, top: 7, height: 56, borderRadius: 4},
  veiled: {backgroundColor: Colors.WHITE._OPACITY_40},
  roomToClear: {width: 24},
  clear: {
    position: 'absolute',
    right: 4,
    top: 13,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
