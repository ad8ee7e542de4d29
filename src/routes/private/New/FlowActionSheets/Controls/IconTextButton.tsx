/*
 * Draws an outlined button with an icon, a text or both, centred side by side. It stretches to
 * share the width of a row with its neighbours.
 */
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface IconTextButtonProps {
  icon?: string;
  text?: string;
  disabled?: boolean;
  /**
   * Applied last, after the pressed style. A background color given here therefore also hides the
   * change of background that shows a press.
   */
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function IconTextButton({icon, text, disabled = false, style, onPress}: IconTextButtonProps) {
  // Icon and text share this color, so both turn pale together. The border and the background stay
  // the same when the button is disabled.
  const color = disabled ? Colors.GREY._NINE_OPACITY_02 : Colors.GREY._TWO;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.button, pressed && styles.pressed, style]}
    >
      {icon ? <Icon name={icon} color={color} /> : null}
      {text ? <PaperText style={[Typography.title18, {color}]}>{text}</PaperText> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderWidth: 1,
    borderColor: Colors.GREY._ONE,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.06)',
  },
  pressed: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
});
