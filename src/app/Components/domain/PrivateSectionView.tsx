/*
 * Draws a section's title between two lines, with an optional lock before it and an optional
 * subtitle below. Screen readers get the title as a heading of level two, so its section can be
 * found by heading.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface PrivateSectionViewProps {
  title: string;
  /**
   * An empty string counts as missing, so that no empty text and no extra gap appear below the
   * title.
   */
  subtitle?: string;
  /** Shows a lock next to the title. */
  showIcon?: boolean;
}

/** The heading of a section that not everyone can see. */
export const PrivateSectionView = memoDeep(({title, subtitle, showIcon = false}: PrivateSectionViewProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <View style={styles.line} />
      <View style={styles.label}>
        {showIcon ? <Icon name="lock" size={16} color={Colors.GREY._TWO} /> : null}
        <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis14, styles.title]}>
          {title}
        </PaperText>
      </View>
      <View style={styles.line} />
    </View>
    {subtitle ? <PaperText style={[Typography.body14, styles.subtitle]}>{subtitle}</PaperText> : null}
  </View>
));

/**
 * Both lines have `flex: 1`, so they share equally what the label leaves free, and the title stays
 * centered. A longer title makes the lines shorter.
 */
const styles = StyleSheet.create({
  block: {paddingTop: 24, paddingBottom: 8, gap: 8, backgroundColor: Colors.WHITE._ONE},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {flex: 1, height: 1, backgroundColor: Colors.GREY._ONE},
  label: {flexDirection: 'row', alignItems: 'center', gap: 6},
  title: {letterSpacing: 0.4, color: Colors.GREY._TWO},
  subtitle: {paddingHorizontal: 15, textAlign: 'center', color: Colors.GREY._TWO},
});
