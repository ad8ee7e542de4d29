/*
 * Draws one row of a meeting's details: an icon beside an optional title, the text and an optional
 * smaller line, with optional reactions to a tap and a long press.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface MeetingRowProps {
  icon: string;
  title?: string;
  text: string;
  /** Highlights the text, because a tap opens something. */
  isEmphasized?: boolean;
  detail?: string;
  /**
   * Without this, the row has no button role and doesn't fade while pressed. It still reacts to a
   * long press if `onLongPress` is given, and is disabled if both are missing.
   */
  onPress?(): void;
  onLongPress?(): void;
}

export const MeetingRow = ({icon, title, text, isEmphasized, detail, onPress, onLongPress}: MeetingRowProps) => (
  <Pressable
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress && !onLongPress}
    onPress={onPress}
    onLongPress={onLongPress}
    style={({pressed}) => [styles.row, pressed && onPress && styles.pressed]}
  >
    <Icon name={icon} color={Colors.GREY._TWO} />
    <View style={styles.words}>
      {title ? <PaperText style={Typography.body16}>{title}</PaperText> : null}
      <PaperText style={isEmphasized ? [Typography.emphasis16, styles.link] : Typography.body16}>{text}</PaperText>
      {detail ? <PaperText style={[Typography.body14, styles.detail]}>{detail}</PaperText> : null}
    </View>
  </Pressable>
);

/**
 * `words` takes the width beside the icon, so long texts wrap. The row then grows beyond its
 * minimum of 48.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 16, minHeight: 48, paddingVertical: 12},
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
  link: {color: Colors._QUILLNEST},
  detail: {color: Colors.GREY._TWO},
});
