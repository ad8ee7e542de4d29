import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';

interface EntityContainerProps {
  style?: StyleProp<ViewStyle>;
  /** What opens. */
  accessibilityLabel?: string;
  testID?: string;
  onPress(): void;
  children: ReactNode;
}

/** The card of one file. Its whole face opens the file. */
export const EntityContainer = ({style, children, ...face}: EntityContainerProps) => (
  <Pressable
    {...face}
    accessibilityRole="button"
    style={({pressed}) => [styles.card, pressed && styles.pressed, style]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
});
