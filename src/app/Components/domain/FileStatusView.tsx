/*
 * Draws a file's status as a small colored label. `fileStatusLabel` turns the facts into a text
 * and a background color. `style` is applied after that color, so a caller can replace it, as
 * `FileStatusAndExpirationView` does for its red label.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {type FileStatusFacts, fileStatusLabel} from '@/src/app/Components/domain/fileStatusLabel';
import {PaperText} from '@/src/app/Components/texts/PaperText';

export function FileStatusView({style, ...file}: FileStatusFacts & {style?: StyleProp<TextStyle>}) {
  const {text, color} = fileStatusLabel(file);
  return <PaperText style={[styles.label, {backgroundColor: color}, style]}>{text}</PaperText>;
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 13,
    fontWeight: 'bold',
    color: Colors.WHITE._ONE,
  },
});
