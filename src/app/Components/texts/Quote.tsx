/*
 * Shows a note on a tinted ground with a bar on its left, and draws nothing for a missing or empty
 * text, so no empty box is left.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

export const Quote = ({children}: {children?: string}) =>
  children ? <PaperText style={styles.note}>{children}</PaperText> : null;

const styles = StyleSheet.create({
  note: {
    marginTop: 16,
    padding: 12,
    borderLeftWidth: 4,
    borderLeftColor: Colors.BLUE._THREE,
    backgroundColor: Colors.BLUE._THREE_OPACITY_08,
    fontSize: 14,
    lineHeight: 18,
  },
});
