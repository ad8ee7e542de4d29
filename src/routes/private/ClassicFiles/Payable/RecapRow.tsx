/*
 * Draws a label on the left and a value on the right, as one pressable line. The row counts as a
 * button only if it has `onPress`; without it, the press is disabled and the row is not grouped as
 * a single accessible element.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface RecapRowProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * A string is wrapped in styled text on one line. Anything else, such as an icon, is rendered as
   * it is, and `valueStyle` then has no effect.
   */
  value?: ReactNode;
  valueStyle?: StyleProp<TextStyle>;
  onPress?(): void;
}

/** One row in the summary of a file. If there isn't enough room, the label is cut off before the value. */
export const RecapRow = ({label, labelStyle, value, valueStyle, onPress}: RecapRowProps) => (
  <Pressable
    accessible={Boolean(onPress)}
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText numberOfLines={2} style={[Typography.body16, styles.label, labelStyle]}>
      {label}
    </PaperText>
    {typeof value === 'string' ? (
      <PaperText numberOfLines={1} style={[Typography.body16, styles.value, valueStyle]}>
        {value}
      </PaperText>
    ) : (
      value
    )}
  </Pressable>
);

/**
 * The label takes the space that the value leaves, and the value never shrinks but stops at 60%.
 * In a row 360 wide, the padding leaves 330, so a text value gets at most 198.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 70,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
  label: {flex: 1},
  value: {flexShrink: 0, maxWidth: '60%', fontVariant: ['tabular-nums']},
});
