/*
 * Lays a row of children over the bottom of its parent, on a background that goes from transparent
 * to solid white.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';

const FADE = 24;
const HEIGHT = FADE + 58;

/** Covers the bottom of the content, which fades out behind it. */
export function FooterBar({children}: {children: ReactNode}) {
  // The inset is added to the height, so the fade keeps its 24 points: with an inset of 34 the bar
  // is 116 high and turns solid at 24 / 116, about 0.21.
  const {bottom} = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[Colors.WHITE._OPACITY_00, Colors.WHITE._ONE]}
      locations={[0, FADE / (HEIGHT + bottom)]}
      style={[styles.strip, {height: HEIGHT + bottom}]}
    >
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: FADE,
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
});
