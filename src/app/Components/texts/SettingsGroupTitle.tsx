/*
 * Draws a small grey heading, announced to screen readers as a header of level two; its weight of
 * 500 replaces the 600 of `subtitle14` because it comes later.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from './PaperText';
import {Typography} from './Typography';

export const SettingsGroupTitle = ({text}: {text: string}) => (
  <PaperText accessibilityRole="header" aria-level={2} style={[Typography.subtitle14, styles.title]}>
    {text}
  </PaperText>
);

const styles = StyleSheet.create({
  title: {
    paddingTop: 21,
    paddingBottom: 9,
    paddingHorizontal: 14,
    letterSpacing: 0.3,
    fontWeight: '500',
    color: Colors.GREY._TWO,
  },
});
