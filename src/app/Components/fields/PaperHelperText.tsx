/*
 * Renders a small line of text in the color of its `type`. The line keeps its height while it is
 * empty, so a short message can come and go without moving the content below.
 */
import {type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {getTheme} from '@/src/app/Components/colors/getTheme';
import {unmasked} from '@/src/app/Components/texts/unmasked';

interface PaperHelperTextProps extends TextProps {
  type: 'error' | 'info';
  /** If false, the text is hidden, but its line still takes up space. */
  visible?: boolean;
  style?: StyleProp<TextStyle>;
}

export const PaperHelperText = ({type, visible = true, style, children, ...props}: PaperHelperTextProps) => (
  <Text accessibilityLiveRegion="polite" {...props} style={[unmasked, styles.line, styles[type], style]}>
    {visible ? children : null}
  </Text>
);

/**
 * One line of text takes 15 plus twice 4 of padding, which is 23. `minHeight` has the same number,
 * so the empty line is just as tall.
 */
const styles = StyleSheet.create({
  line: {
    fontFamily: FONTS._PROXIMA_NOVA,
    fontSize: 12,
    lineHeight: 15,
    minHeight: 23,
    paddingVertical: 4,
    paddingHorizontal: 14,
  },
  error: {color: getTheme().colors.error},
  info: {color: Colors.GREY._TWO},
});
