/*
 * Draws a switch from a track and a thumb that slides across it. It keeps no state: a press
 * reports the opposite of `value`, and the thumb moves when the parent passes the new `value`
 * back. While `isBusy` is set, the thumb rests in the middle, whatever `value` is.
 */
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {getTheme} from '@/src/app/Components/colors/getTheme';
import {Spinner} from '@/src/app/Components/motion/Spinner';

interface PaperSwitchProps {
  value: boolean;
  onValueChange?(value: boolean): void;
  disabled?: boolean;
  /** Shows a spinner between on and off, while the server saves the change. */
  isBusy?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** If it is disabled, a press goes to the surrounding row. */
export const PaperSwitch = ({
  value,
  onValueChange,
  disabled = false,
  isBusy = false,
  color = getTheme().colors.primary,
  style,
  ...props
}: PaperSwitchProps) => (
  <Pressable
    accessibilityRole="switch"
    aria-checked={value}
    aria-disabled={disabled}
    aria-busy={isBusy}
    onPress={() => disabled || onValueChange?.(!value)}
    style={[styles.place, disabled && styles.disabled, style]}
    {...props}
  >
    <View style={[styles.track, value && {backgroundColor: color}]}>
      <View style={[styles.thumb, value && styles.on, isBusy && styles.between]}>
        {isBusy ? <Spinner size={18} color={color} /> : null}
      </View>
    </View>
  </Pressable>
);

/**
 * The track leaves 51 - 2 * 2 - 27 = 20 for the thumb to travel, hence the offset of `on`, and
 * `between` is half of it. In the style list `between` follows `on`, so it wins while the switch
 * is busy. `pointerEvents` in `disabled` is what lets a press through.
 */
const styles = StyleSheet.create({
  place: {minHeight: 44, justifyContent: 'center'},
  track: {
    width: 51,
    height: 31,
    padding: 2,
    borderRadius: 16,
    backgroundColor: Colors.GREY._FOUR,
    transitionProperty: 'background-color',
    transitionDuration: '150ms',
  },
  disabled: {opacity: 0.6, pointerEvents: 'none'},
  thumb: {
    width: 27,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.2)',
    transitionProperty: 'transform',
    transitionDuration: '150ms',
  },
  on: {transform: [{translateX: 20}]},
  between: {transform: [{translateX: 10}]},
});
