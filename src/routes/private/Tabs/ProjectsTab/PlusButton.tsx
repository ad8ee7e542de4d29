/*
 * Draws a round button with a plus sign and leaves the action to its caller. The icon has no text,
 * so the accessibility label is what a screen reader reads out.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/Icon';

/** Floats over the list: the way to everything that can be created. */
export const PlusButton = ({onPress}: {onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Create"
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
    testID={TestIds.GENERAL_NAVIGATION._PROJECT_TAB_PLUS}
  >
    <Icon name="plus" size={28} color={Colors.WHITE._ONE} />
  </Pressable>
);

/**
 * The radius is half of the width and height (30 of 60), which makes the circle. Change the three
 * together.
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
