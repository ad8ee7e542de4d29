/*
 * Draws a full-height bar with centred text that fades while pressed, and draws nothing when there
 * is no text.
 */
import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ButtonProps {
  /** Without a text, no button is shown. */
  children?: string;
  /**
   * Called without the press event, so a function with optional parameters can be passed without
   * receiving the event as its first argument.
   */
  onPress?(): void;
  /**
   * Applied after the bar's own style and before the pressed style, so it can replace the
   * background but not the fading.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A wide button that doesn't change its text to capitals. */
export const Button = ({children, onPress, style, textStyle}: ButtonProps) =>
  children ? (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress?.()}
      style={({pressed}) => [styles.bar, style, pressed && styles.pressed]}
    >
      <PaperText style={[Typography.buttonBold18, styles.text, textStyle]}>{children}</PaperText>
    </Pressable>
  ) : null;

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.BLUE._THREE,
  },
  text: {color: Colors.WHITE._ONE},
  pressed: {opacity: 0.6},
});
