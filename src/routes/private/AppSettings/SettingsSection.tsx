/*
 * Puts a title over a group of settings. The title has the header role, so screen readers can
 * announce it as a heading, and the children are drawn as given, without added spacing.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

export const SettingsSection = ({title, children}: {title: string; children: ReactNode}) => (
  <View>
    <PaperText accessibilityRole="header" style={[Typography.subtitle14, styles.title]}>
      {title}
    </PaperText>
    {children}
  </View>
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
