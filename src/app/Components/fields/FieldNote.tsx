import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';

interface FieldNoteProps {
  /** The text of the error. */
  error?: string | null;
  /** Stands where an error would. */
  hint?: string;
  /** The field has no frame: the line begins where its text does. */
  isFlat?: boolean;
}

/** Below a field. It keeps its place while there is nothing to say. */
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
