/*
 * Draws one round color swatch as a button and passes its color to `onPress`. The swatch whose
 * color equals `activeColor` gets a check mark that zooms in. Its size is shared, so the palette
 * can work out its spacing from it.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {AnimatedView} from '@/platform/animation';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {colorName} from '@/src/app/Components/colors/colorName';
import {Icon} from '@/src/app/Components/images/Icon';

/**
 * The palette's margins and the touch area depend on this size: (44 - 36) / 2 adds 4 on each side,
 * for a target of 44.
 */
export const SWATCH = 36;

interface ColorItemProps {
  color: string;
  activeColor?: string;
  onPress(color: string): void;
}

export function ColorItem({color, activeColor, onPress}: ColorItemProps) {
  // Hex codes may differ in case, so "#ffaa00" matches "#FFAA00". Without an active color, nothing
  // is marked.
  const isActive = activeColor?.toUpperCase() === color.toUpperCase();
  const isTransparent = color === 'transparent';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isTransparent ? colorName(color) : `${colorName(color)}, ${color}`}
      {...selectedState(isActive)}
      hitSlop={(44 - SWATCH) / 2}
      onPress={() => onPress(color)}
      style={({pressed}) => [styles.swatch, {backgroundColor: color}, pressed && styles.pressed]}
      testID={`${TestIds.FLOW.BUILDER._COLOR_PICKER}${color}`}
    >
      {isTransparent ? <Icon name="transparent" size={SWATCH} style={styles.whole} /> : null}
      {isActive ? (
        <AnimatedView animation="zoomIn" duration={500} style={styles.mark}>
          <Icon name="check-16" color={Colors.BLACK._TWO} />
        </AnimatedView>
      ) : null}
    </Pressable>
  );
}

export const swatchStyle = {
  width: SWATCH,
  height: SWATCH,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: SWATCH / 2,
} as const;

/**
 * `whole` is positioned absolutely so that the icon for transparent takes no room and the check
 * mark stays centered over it.
 */
const styles = StyleSheet.create({
  swatch: {...swatchStyle, borderWidth: 0.5, borderColor: Colors.BLACK._TWO},
  whole: {position: 'absolute'},
  pressed: {opacity: 0.6},
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.WHITE._ONE,
  },
});
