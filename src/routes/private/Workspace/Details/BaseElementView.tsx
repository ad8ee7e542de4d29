/*
 * Draws a pressable block with a title above, lines of text below and an icon to their right. It
 * holds no state and doesn't know what a tap opens: the parent passes the handler together with
 * the hint that describes it.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface BaseElementViewProps {
  title: string;
  /**
   * Each line is also its React key, so the lines of one element have to differ from each other.
   */
  lines: string[];
  icon: string;
  /** Tells screen readers what a tap does. */
  hint: string;
  onPress(): void;
}

/** A title with some lines of text. A tap opens them in another app. */
export const BaseElementView = ({title, lines, icon, hint, onPress}: BaseElementViewProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityHint={hint}
    hitSlop={10}
    onPress={onPress}
    style={({pressed}) => pressed && styles.pressed}
  >
    <PaperText style={[Typography.title16, styles.title]}>{title}</PaperText>
    <View style={styles.row}>
      <View style={styles.lines}>
        {lines.map(line => (
          <PaperText key={line} style={Typography.body16}>
            {line}
          </PaperText>
        ))}
      </View>
      <Icon name={icon} color={Colors._QUILLNEST} />
    </View>
  </Pressable>
);

/**
 * The lines take all the width left by the icon, which keeps the icon at the right edge.
 */
const styles = StyleSheet.create({
  pressed: {opacity: 0.6},
  title: {marginBottom: 4},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16},
  lines: {flex: 1},
});
