import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';

interface FieldNoteProps {
  /** The text of the error. */
  error?: string | null;
  /** Stands where an error would. */
  hint?: string;
}

/** Below an outlined field. It keeps its place while there is nothing to say. */
export const FieldNote = ({error, hint}: FieldNoteProps) => (
  <PaperHelperText type={error ? 'error' : 'info'} style={[styles.line, !!error && styles.error]}>
    {error || hint}
  </PaperHelperText>
);

const styles = StyleSheet.create({
  line: {minHeight: 14, lineHeight: 14, paddingVertical: 0},
  error: {color: Colors._QUILLNEST_RED},
});
