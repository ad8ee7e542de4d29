/*
 * Lays a help button over the bottom of the area it fills, and opens the composer of the support
 * chat on a press.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useInsets} from '../navigation/views/insets';
import {supportChat} from './supportChat';

export function ChatLauncher() {
  const {bottom} = useInsets();
  // With a bottom inset of 34, the button ends 54 above the edge. `box-none` lets touches beside
  // the button reach what lies behind the layer.
  return (
    <View style={[styles.layer, {paddingBottom: 20 + bottom}]} pointerEvents="box-none">
      <Pressable
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
        accessibilityRole="button"
        onPress={() => void supportChat.openComposer()}
      >
        <Text style={styles.text}>Need help?</Text>
      </Pressable>
    </View>
  );
}

/**
 * The radius is half of the height, 24 of 48, which makes the button's ends round.
 */
const styles = StyleSheet.create({
  layer: {flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 20},
  button: {
    height: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    justifyContent: 'center',
    backgroundColor: '#5E30E3',
    boxShadow: '0 6px 16px rgba(94,48,227,.3)',
  },
  pressed: {opacity: 0.6},
  text: {fontFamily: 'ProximaNova-Semibold', fontSize: 18, lineHeight: 22, color: '#FFFFFF'},
});
