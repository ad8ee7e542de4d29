/*
 * Shows a label with a round swatch of the current color, and leaves choosing another color to the
 * caller's `onPress`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {ControlWithLabel} from './ControlWithLabel';

interface ColorPickerProps {
  label: string;
  /**
   * An empty or missing color leaves the swatch without a fill, so just its ring shows. Screen
   * readers then hear the label alone; otherwise they hear, for example, "Text, #FF0000".
   */
  selectedColor?: string;
  onPress?(): void;
}

export const ColorPicker = ({label, selectedColor, onPress}: ColorPickerProps) => (
  <ControlWithLabel label={label}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[label, selectedColor].filter(Boolean).join(', ')}
      onPress={() => onPress?.()}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
      testID={TestIds.FLOW.BUILDER.TOOLBAR._BACKGORUND_COLOR_PICKER}
    >
      <View style={[styles.color, {backgroundColor: selectedColor || undefined}]} />
    </Pressable>
  </ControlWithLabel>
);

const styles = StyleSheet.create({
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -6},
  pressed: {opacity: 0.6},
  color: {width: 32, height: 32, borderRadius: 16, borderWidth: 3, borderColor: 'rgba(0, 0, 0, 0.2)'},
});
