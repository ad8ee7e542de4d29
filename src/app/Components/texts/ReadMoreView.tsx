/*
 * Cuts a text to a number of lines and offers a button to show the rest. The layout reports the
 * height, from which the lines are counted, and that decides if the button appears.
 */
import {useState} from 'react';
import {type LayoutChangeEvent, Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from './PaperText';
import {Typography} from './Typography';

interface ReadMoreViewProps {
  text?: string;
  targetLines?: number;
  /** Its `lineHeight` is used to count the lines. */
  textStyle?: StyleProp<TextStyle>;
}

export function ReadMoreView({text, targetLines = 2, textStyle}: ReadMoreViewProps) {
  const [textShown, setTextShown] = useState(false);
  const [lengthMore, setLengthMore] = useState(false);
  // `body16` comes first so that there is a `lineHeight` to divide by even if `textStyle` has
  // none.
  const style = StyleSheet.flatten<TextStyle>([Typography.body16, styles.text, textStyle]);

  const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
    // With a line height of 22, a height of 44.4 gives 2 lines. A cut text is never taller than
    // `targetLines`, hence `>=` below. A height that rounds to 0 lines changes nothing.
    const lines = Math.round(nativeEvent.layout.height / (style.lineHeight as number));
    if (lines) setLengthMore(lines >= targetLines);
  };

  // Must stay below the `useState` calls, since hooks have to run on every render.
  if (!text) return null;
  return (
    <View>
      <PaperText numberOfLines={textShown ? undefined : targetLines} onLayout={onLayout} style={style}>
        {text}
      </PaperText>
      {lengthMore ? (
        <Pressable accessibilityRole="button" onPress={() => setTextShown(!textShown)} style={styles.button}>
          <PaperText style={[style, styles.toggle]}>{textShown ? 'Show less' : 'Read more'}</PaperText>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  text: {color: Colors.BLACK._TWO},
  button: {paddingVertical: 10, marginVertical: -10},
  toggle: {paddingTop: 10, textDecorationLine: 'underline'},
});
