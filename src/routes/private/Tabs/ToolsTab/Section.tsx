/*
 * Draws the title of a group of tools and lets its children wrap into rows below it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {ToolsGridSection} from '@/controllers/Tools/ToolsGrid';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface SectionProps {
  section: Pick<ToolsGridSection, 'title' | 'addMarginTop'>;
  children: ReactNode;
}

export const Section = ({section: {title, addMarginTop}, children}: SectionProps) => (
  <View style={addMarginTop && styles.apart}>
    <PaperText accessibilityRole="header" aria-level={2} style={[Typography.subtitle14, styles.title]}>
      {title}
    </PaperText>
    <View style={styles.tiles}>{children}</View>
  </View>
);

/**
 * `GridItem` subtracts the `gap` and the `paddingHorizontal` of `tiles` as 2 * 4 + 2 * 8 = 24. A
 * change here has to be made there too, or three tiles may no longer fit a row.
 */
const styles = StyleSheet.create({
  apart: {marginTop: 44},
  title: {marginLeft: 12, marginBottom: 4, fontWeight: '500', color: Colors.GREY._THREE},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', gap: 4, paddingHorizontal: 8},
});
