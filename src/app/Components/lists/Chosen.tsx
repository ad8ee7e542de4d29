/*
 * Turns its children into a pressable cell that shows their place in the order of selection. A
 * selected cell gets a colored frame with its number in an upper corner. The cell keeps no state:
 * the parent works out `location` and passes a new one after a press.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface ChosenProps {
  /** The position among the selected items, starting at 1. Undefined if this item isn't selected. */
  location?: number;
  onPress(): void;
  accessibilityLabel?: string;
  /**
   * Applied last, so it can also override the look of a pressed cell.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The label and the frame both test whether `location` is truthy, so a 0 would look unselected.
 */
export const Chosen = ({location, onPress, accessibilityLabel, style, children}: ChosenProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={location ? `${accessibilityLabel}, number ${location}` : accessibilityLabel}
    onPress={onPress}
    style={({pressed}) => [styles.cell, pressed && styles.pressed, style]}
  >
    {children}
    {location ? (
      <View style={styles.frame}>
        <PaperText style={styles.number}>{location}</PaperText>
      </View>
    ) : null}
  </Pressable>
);

/**
 * The frame lies over the children and takes no room in the layout, so selecting an item doesn't
 * move or resize its content.
 */
const styles = StyleSheet.create({
  cell: {borderRadius: 4, overflow: 'hidden'},
  pressed: {transform: [{scale: 0.95}]},
  frame: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    borderRadius: 4,
    borderWidth: 3,
    borderColor: Colors._QUILLNEST,
  },
  number: {
    minWidth: 28,
    height: 28,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: 16,
    lineHeight: 26,
    color: Colors.WHITE._ONE,
    backgroundColor: Colors._QUILLNEST,
  },
});
