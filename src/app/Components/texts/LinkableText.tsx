/*
 * Draws a text in which some parts can be pressed. The full text is cut into plain and pressable
 * pieces, which are then nested in one `PaperText`, so that links wrap along with the words around
 * them.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {PaperText} from './PaperText';

interface ClickableText {
  text: string;
  onPress(): void;
  testId?: string;
}

interface LinkableTextProps {
  fullText: string;
  /** In the order in which they occur in `fullText`. */
  clickableTexts: ClickableText[];
  defaultStyle?: StyleProp<TextStyle>;
  clickableTextStyle?: StyleProp<TextStyle>;
}

function useLinkableTextViewController(fullText: string, clickableTexts: ClickableText[]) {
  let rest = fullText;
  const textItems: (Partial<ClickableText> & {text: string})[] = [];
  // The search goes on behind the last match, which is why the order matters. "Read the terms and
  // rules" with the links "terms" and "rules" gives "Read the ", "terms", " and ", "rules", and
  // nothing is left over.
  for (const clickable of clickableTexts) {
    const start = rest.indexOf(clickable.text);
    // A link out of order ends here too, and the error is thrown while drawing.
    if (start < 0) throw new Error(`Couldn't find clickable text part (${clickable.text}) in the full text`);
    textItems.push({text: rest.slice(0, start)}, clickable);
    rest = rest.slice(start + clickable.text.length);
  }
  if (rest) textItems.push({text: rest});
  return {textItems};
}

export function LinkableText({fullText, clickableTexts, defaultStyle, clickableTextStyle}: LinkableTextProps) {
  const {textItems} = useLinkableTextViewController(fullText, clickableTexts);
  return (
    <PaperText style={defaultStyle}>
      {textItems.map(({text, onPress, testId}) =>
        onPress ? (
          <PaperText
            key={text}
            accessibilityRole="link"
            onPress={onPress}
            testID={testId}
            style={[defaultStyle, styles.link, clickableTextStyle]}
          >
            {text}
          </PaperText>
        ) : (
          text
        ),
      )}
    </PaperText>
  );
}

// The padding makes the touch area larger without moving the text.
const styles = StyleSheet.create({link: {paddingVertical: 12, fontWeight: '500'}});
