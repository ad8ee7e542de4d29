/*
 * Draws a divider above a section that asks for one, and otherwise nothing.
 */
import {StyleSheet} from 'react-native';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';

export const SectionHeaderItem = ({hasDivider}: {hasDivider?: boolean}) =>
  hasDivider ? <PaperDivider style={styles.divider} /> : null;

const styles = StyleSheet.create({divider: {marginVertical: 8}});
