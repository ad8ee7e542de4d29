/*
 * Gives the agenda's cards and combined lines the same pressable surface. The caller's `style`
 * follows the card's own, so it can replace the background or the shadow, and the pressed style
 * comes last.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';

interface PressableCalendarItemViewProps {
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const PressableCalendarItemView = ({onPress, style, children}: PressableCalendarItemViewProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.card, style, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    paddingVertical: 16,
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 1px 4px rgba(0, 18, 71, 0.12)',
  },
  pressed: {opacity: 0.6},
});
