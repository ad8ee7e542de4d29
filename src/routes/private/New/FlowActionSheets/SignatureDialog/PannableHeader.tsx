/*
 * Draws the dialog's title bar, which doubles as a handle for pulling the dialog down. It
 * remembers where the touch began and reports the distance while the finger moves, and the parent
 * does the moving. On release it reports 0 and then closes the dialog if the pull was long enough.
 */
import {useState} from 'react';
import {type GestureResponderEvent, Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** The dialog closes if the member pulls it down farther than this. */
const FAR = 60;

interface PannableHeaderProps {
  /** Called with the distance that the member has pulled the dialog down. */
  onPan(distance: number): void;
  onXPress(): void;
}

export function PannableHeader({onPan, onXPress}: PannableHeaderProps) {
  const [startY, setStartY] = useState(0);
  // Uses `pageY` because the bar moves along with the finger, so a position relative to the bar
  // would be distorted. Upward drags count as 0. A touch from 100 to 170 gives 70, which closes
  // the dialog on release, while one to 160 gives exactly 60 and doesn't.
  const distanceOf = ({nativeEvent}: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - startY);
  const onEnd = (event: GestureResponderEvent) => {
    // The parent keeps the distance even while the dialog is hidden, so without this reset it
    // would open again in the pulled position.
    onPan(0);
    if (distanceOf(event) > FAR) onXPress();
  };
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={({nativeEvent}) => setStartY(nativeEvent.pageY)}
      onResponderMove={event => onPan(distanceOf(event))}
      onResponderRelease={onEnd}
      onResponderTerminate={() => onPan(0)}
      style={styles.bar}
    >
      <PaperText accessibilityRole="header" style={Typography.title18}>
        Add your signature
      </PaperText>
      <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onXPress} style={styles.close}>
        <Icon name="close" color={Colors.GREY._TWO} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // Otherwise browsers would scroll the page during the drag.
  bar: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    userSelect: 'none',
    touchAction: 'none',
  } as object,
  close: {position: 'absolute', right: 4, width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
