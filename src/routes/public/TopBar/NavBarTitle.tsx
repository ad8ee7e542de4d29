/*
 * Draws a title with an arrow beside it, as one button that other top bars build on. It holds no
 * state: the caller supplies the text and handles the tap, and can add its own element, such as
 * the badge of NavBarTasks.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {DesignFonts} from '@/src/app/Components/texts/DesignFonts';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface NavBarTitleProps {
  text: string;
  onPress(): void;
  color?: string;
  /** Needed if the title itself doesn't say what a tap does. */
  accessibilityHint?: string;
  /**
   * Applied last, so it wins over the row's own styles, as when NavBarCompanies aligns the title
   * to the left.
   */
  style?: StyleProp<ViewStyle>;
  /** Shown between the text and the arrow. */
  children?: ReactNode;
}

/** A title that opens a list of choices. */
export const NavBarTitle = ({
  text,
  onPress,
  color = Colors.BLACK._TWO,
  accessibilityHint,
  style,
  children,
}: NavBarTitleProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityHint={accessibilityHint}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed, style]}
  >
    <PaperText numberOfLines={1} style={[styles.text, {color}]}>
      {text}
    </PaperText>
    {children}
    <Icon name="chevron-down-16" color={color} />
  </Pressable>
);

/**
 * The row is at most as wide as its parent and the text can shrink, so a long title is cut off
 * instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'center', minHeight: 44, maxWidth: '100%', gap: 6},
  pressed: {opacity: 0.6},
  text: {
    flexShrink: 1,
    fontFamily: DesignFonts._PROXIMA_NOVA,
    fontWeight: '500',
    fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE,
    lineHeight: 24,
  },
});
