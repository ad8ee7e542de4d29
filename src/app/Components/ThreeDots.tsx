/*
 * Draws the dots icon as a button with a spoken label, "More" by default, and passes `onPress` and
 * `testID` straight on to the `Pressable`.
 */
import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';

interface ThreeDotsProps {
  /** What the menu is about. */
  accessibilityLabel?: string;
  color?: string;
  /**
   * Applied before the pressed opacity, which therefore wins while a finger is down.
   */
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
    hitSlop={10}
    style={({pressed}) => [style, pressed && {opacity: 0.6}]}
  >
    <Icon name="dots" color={color} />
  </Pressable>
);
