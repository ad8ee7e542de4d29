/*
 * Draws the title above a group of rows and marks it as a header for screen readers. A missing or
 * empty title draws nothing, so no padding is left behind either.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** The first group has no title. */
export const SectionHeader = ({section: {title}}: {section: {title?: string}}) =>
  title ? (
    <PaperText accessibilityRole="header" style={[Typography.body16, styles.title]}>
      {title}
    </PaperText>
  ) : null;

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 8,
    color: Colors.GREY._TWO,
    backgroundColor: Colors.WHITE._ONE,
  },
});
