import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface ThreeDotsProps {
  accessibilityLabel?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress(): void;
}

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
  // The touch area is larger than the icon, but the button takes up only the space of the icon.
  button: {padding: 10, margin: -10},
  pressed: {opacity: 0.6},
});
