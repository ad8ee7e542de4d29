/*
 * Provides the frame shared by the pipeline's tiles: size, press, radio role and colors. The
 * content is a render function, because the colors depend on the pressed state, which Pressable
 * alone knows.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';

interface StageTileProps {
  isSelected: boolean;
  label: string;
  testID: string;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  /** Renders the content of the tile. It gets the colors that are readable there. */
  children(colors: TileColors): ReactNode;
}

/**
 * Paper is the background and ink the text on it. Keep them as a pair with enough contrast.
 */
interface TileColors {
  paper: string;
  ink: string;
}

const LIGHT: TileColors = {paper: Colors.WHITE._ONE, ink: Colors._QUILLNEST};
const DARK: TileColors = {paper: Colors._QUILLNEST, ink: Colors.WHITE._ONE};

/** The tile is dark while it's selected or pressed. */
export const StageTile = ({isSelected, label, testID, style, onPress, children}: StageTileProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={label}
    aria-checked={isSelected}
    onPress={onPress}
    style={({pressed}) => [styles.tile, {backgroundColor: colorsOf(isSelected || pressed).paper}, style]}
    testID={testID}
  >
    {({pressed}) => children(colorsOf(isSelected || pressed))}
  </Pressable>
);

/**
 * Used for the background and for the content with the same condition, so both switch in the same
 * render.
 */
const colorsOf = (isDark: boolean) => (isDark ? DARK : LIGHT);

const styles = StyleSheet.create({
  tile: {height: 100, minWidth: 110, maxWidth: 120, paddingHorizontal: 20, borderRadius: 6},
});
