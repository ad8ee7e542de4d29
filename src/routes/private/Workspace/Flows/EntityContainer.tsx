import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';

interface EntityContainerProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress(): void;
  /** A separate button in the corner of the card. */
  corner?: ReactNode;
  children: ReactNode;
}

/** A tap anywhere except on `corner` opens the file. */
export const EntityContainer = ({style, corner, children, ...face}: EntityContainerProps) => (
  <View style={style}>
    <Pressable {...face} accessibilityRole="button" style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      {children}
    </Pressable>
    {corner}
  </View>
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
