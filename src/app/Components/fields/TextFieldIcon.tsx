/*
 * Draws an icon centered in a 44 by 44 slot. The slot is a plain view until a press handler is
 * given, and then a button that dims while pressed.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface TextFieldIconProps {
  /** The name of an icon, or an element. */
  icon: ReactNode;
  color?: string;
  disabled?: boolean;
  onPress?(): void;
  accessibilityLabel?: string;
  testID?: string;
}

/** With `onPress` it is a button. */
export function TextFieldIcon({icon, color = Colors.GREY._TWO, accessibilityLabel, ...props}: TextFieldIconProps) {
  // A string is drawn as a named icon in `color`. An element is drawn as it is, so `color` has no
  // effect on it.
  const drawing = typeof icon === 'string' ? <Icon name={icon} color={color} /> : icon;
  // The plain view receives none of the other props, so `disabled`, `testID` and the label only
  // matter together with `onPress`.
  if (!props.onPress) return <View style={styles.place}>{drawing}</View>;
  // Without a label, a named icon is announced by its name, but an element gets no label here, so
  // the caller should pass one.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (typeof icon === 'string' ? icon : undefined)}
      style={({pressed}) => [styles.place, pressed && styles.pressed]}
      {...props}
    >
      {drawing}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: {width: 44, height: 44, marginHorizontal: 4, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
