/*
 * Draws the checkbox of a task, a small box inside a larger touch area. It holds no state of its
 * own: a press only calls `onToggle`, and the tick changes when the parent passes a new
 * `isChecked`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';

interface ItemCheckboxProps {
  isChecked: boolean;
  /**
   * Blocks presses but doesn't change the look, so a locked task that is complete still shows its
   * tick.
   */
  isLocked: boolean;
  /** For screen readers. */
  label: string;
  onToggle(): void;
}

export const ItemCheckbox = ({isChecked, isLocked, label, onToggle}: ItemCheckboxProps) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={isChecked}
    disabled={isLocked}
    onPress={onToggle}
    testID={TestIds.TASK._CHECK_BOX}
    style={({pressed}) => [styles.place, pressed && styles.pressed]}
  >
    <View style={[styles.box, isChecked && styles.checked]}>
      {isChecked ? <Icon name="check" size={18} color={Colors.WHITE._ONE} /> : null}
    </View>
  </Pressable>
);

/**
 * The box of 24 is centered in a touch area of 48, which leaves 12 on either side.
 */
const styles = StyleSheet.create({
  place: {width: 48, alignItems: 'center', paddingTop: 14},
  pressed: {opacity: 0.2},
  box: {
    width: 24,
    height: 24,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: Colors.GREY._THREE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: {borderColor: Colors.BLUE._THREE, backgroundColor: Colors.BLUE._THREE},
});
