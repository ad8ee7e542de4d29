/*
 * Gives the gallery's sections their common look: a padded block with a heading, and a wrapping
 * row for buttons. The test id keeps the name's own case while the heading is in capitals, so
 * "Texts" is found by that id but reads "TEXTS".
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** A group of components below its name, which is also its test id. */
export const Section = ({name, children}: {name: string; children: ReactNode}) => (
  <View testID={name} style={styles.section}>
    <PaperText accessibilityRole="header" style={[Typography.title14, styles.name]}>
      {name.toUpperCase()}
    </PaperText>
    {children}
  </View>
);

/**
 * Children that don't fit move to a further line, and rowGap keeps those lines apart.
 */
export const Row = ({children}: {children: ReactNode}) => <View style={styles.row}>{children}</View>;

/**
 * Wheels cancels the section's horizontal padding of 14 with a margin of -14, so the two numbers
 * must change together.
 */
const styles = StyleSheet.create({
  section: {padding: 14, gap: 12, backgroundColor: Colors.WHITE._ONE},
  name: {color: Colors.GREY._TWO, letterSpacing: 0.4},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', rowGap: 12},
});
