import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface ConnectionLabel {
  text: string;
  /** A `plain` label only shows the text, and can't be tapped. */
  look: 'outlined' | 'filled' | 'plain';
}

/** Shows how the member is connected to someone in a list. A tap starts the next step, such as a connection request. */
export const ConnectionButton = ({text, look, onPress}: ConnectionLabel & {onPress(): void}) =>
  look === 'plain' ? (
    <PaperText style={[Typography.emphasis12, styles.plain]}>{text}</PaperText>
  ) : (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.area, pressed && styles.pressed]}
    >
      <View style={[styles.box, look === 'filled' && styles.filled]}>
        <PaperText style={[Typography.emphasis12, look === 'filled' ? styles.onFilled : styles.text]}>{text}</PaperText>
      </View>
    </Pressable>
  );

const WIDTH = 70;

const styles = StyleSheet.create({
  area: {height: 44, justifyContent: 'center'},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WIDTH,
    height: 24,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: Colors._QUILLNEST,
  },
  filled: {backgroundColor: Colors._QUILLNEST},
  pressed: {opacity: 0.6},
  text: {color: Colors._QUILLNEST},
  onFilled: {color: Colors.WHITE._ONE},
  plain: {width: WIDTH, textAlign: 'center', color: Colors.GREY._TWO},
});
