import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface ThreeDotsProps {
  /** What the menu is about. */
  accessibilityLabel?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress(): void;
}

/** Opens the menu of what it lies on. */
export const ThreeDots = ({
  accessibilityLabel = 'More',
  color = Colors.GREY._TWO,
  style,
  ...button
}: ThreeDotsProps) => (
  <Pressable
    {...button}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    style={({pressed}) => [styles.button, style, pressed && styles.pressed]}
  >
    <Icon name="dots" color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  // As large as a finger, in the place of the drawing alone.
  button: {padding: 10, margin: -10},
  pressed: {opacity: 0.6},
});
