import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';

interface FieldNoteProps {
  error?: string | null;
  /** Shown while there is no error. */
  hint?: string;
  /** Aligns the line with the text of a field that has no frame. */
  isFlat?: boolean;
}

/** Takes up space even when it is empty. */
export const FieldNote = ({error, hint, isFlat}: FieldNoteProps) => (
  <PaperHelperText
    type={error ? 'error' : 'info'}
    style={[styles.line, isFlat && styles.flat, !!error && styles.error]}
  >
    {error || hint}
  </PaperHelperText>
);

const styles = StyleSheet.create({
  line: {minHeight: 14, lineHeight: 14, paddingVertical: 0},
  flat: {paddingHorizontal: 0},
  error: {color: Colors._QUILLNEST_RED},
});
