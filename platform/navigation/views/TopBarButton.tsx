/*
 * Draws one button of the top bar. A button with a component of its own is left entirely to that
 * component, and `onPress` is not called for it. Others show their icon or, without one, their
 * text.
 */
import {Pressable, StyleSheet, Text} from 'react-native';
import {ICON} from '@/platform/navigation/tree/partNames';
import type {ButtonOptions} from '@/platform/navigation/types';
import {AT_REST, CAN_BE_TAPPED, ICON_SIZE} from './look';
import {Part} from './Part';

interface TopBarButtonProps {
  button: ButtonOptions;
  componentId: string;
  fontFamily?: string;
  onPress(id: string): void;
}

export function TopBarButton({button, componentId, fontFamily, onPress}: TopBarButtonProps) {
  const {id, component, icon, text, color, fontSize = 16, enabled = true, testID} = button;
  // The button's own props come last, so they can replace `componentId` and `testID`.
  if (component) return <Part name={component.name} passProps={{componentId, testID, ...component.passProps}} />;

  // An icon has no words for a screen reader, so its name is the last resort for the label. A
  // disabled button looks the same as a pressed one.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={button.accessibilityLabel ?? text ?? nameOf(icon)}
      disabled={!enabled}
      onPress={() => onPress(id)}
      style={({pressed}) => [styles.button, (pressed || !enabled) && styles.pale]}
      testID={testID}
    >
      {icon ? (
        <Part name={ICON} passProps={{name: icon, color: color ?? AT_REST, size: ICON_SIZE}} />
      ) : (
        <Text style={{color: color ?? CAN_BE_TAPPED, fontSize, fontFamily: button.fontFamily ?? fontFamily}}>
          {text}
        </Text>
      )}
    </Pressable>
  );
}

/** "time-tracker" reads "Time tracker". */
const nameOf = (icon = '') => icon.charAt(0).toUpperCase() + icon.slice(1).replaceAll('-', ' ');

/**
 * `widthOf` in the top bar counts on these sizes: 44 as the minimum, and 20 for the padding on
 * both sides. Change them together.
 */
const styles = StyleSheet.create({
  button: {minWidth: 44, height: 44, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center'},
  pale: {opacity: 0.6},
});
