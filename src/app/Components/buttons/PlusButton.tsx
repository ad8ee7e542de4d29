/*
 * Draws a round button with a white plus, which dims while it is pressed and leaves the action to
 * the parent.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

/**
 * The button shows no text, so `label` is required: without it, screen readers would have nothing
 * to name.
 */
interface PlusButtonProps {
  /** What it does, for screen readers. */
  label: string;
  onPress(): void;
  testID?: string;
}

export const PlusButton = ({label, onPress, testID}: PlusButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
    testID={testID}
  >
    <Icon name="plus" size={28} color={Colors.WHITE._ONE} />
  </Pressable>
);

/**
 * The radius is half of the 60 by 60 box, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: Colors.BLUE._THREE,
    boxShadow: `0 6px 16px ${Colors.BLUE._THREE_OPACITY_30}`,
  },
  pressed: {opacity: 0.6},
});
