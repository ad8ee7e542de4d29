/*
 * A toolbar button that shows either a named icon or an SVG shape. Its look follows from three
 * flags: selected, enabled and plain. These decide the fill and the default icon color, while the
 * label is only there for accessibility.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';

interface RawActionProps {
  label: string;
  icon: string | Shape;
  selected?: boolean;
  enabled?: boolean;
  /**
   * Replaces the icon color in each state, including the white of a filled button.
   */
  color?: string;
  /** A selected button only changes its icon color, and isn't filled. */
  isPlain?: boolean;
  onPress(): void;
}

export function RawAction({label, icon, selected, enabled = true, color, isPlain, onPress}: RawActionProps) {
  // A disabled button is never filled, even if it's selected; it's shown pale instead.
  const isFilled = !!selected && enabled && !isPlain;
  // Without a `color`, a selected and enabled button has a white icon on blue, and the others have
  // a grey one. A plain button therefore needs a `color` from its caller to look selected.
  const shown = color ?? (isFilled ? Colors.WHITE._ONE : Colors.GREY._TWO);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...selectedState(selected)}
      disabled={!enabled}
      onPress={onPress}
      style={({pressed}) => [styles.place, (pressed || !enabled) && styles.pale]}
    >
      <View style={[styles.box, isFilled && styles.filled]}>
        {typeof icon === 'string' ? (
          <Icon name={icon} color={shown} />
        ) : (
          <SvgImage source={icon} width={24} color={shown} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  /** On a narrow phone, the buttons first get narrower. Only if this isn't enough do they wrap to a second line. */
  place: {flexBasis: 34, flexGrow: 1, maxWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pale: {opacity: 0.6},
  box: {width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 2},
  filled: {backgroundColor: Colors.BLUE._THREE},
});
