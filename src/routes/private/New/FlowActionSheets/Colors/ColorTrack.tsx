/*
 * Draws a rounded bar with a horizontal gradient, and supplies the hue colors for it.
 */
import {LinearGradient, type LinearGradientProps} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';

/**
 * Seven evenly spread stops, 60 degrees apart. Red stands at both ends because hues 0 and 360 are
 * equal.
 */
export const RAINBOW = ['#F00', '#FF0', '#0F0', '#0FF', '#00F', '#F0F', '#F00'] as const;

export const ColorTrack = ({colors}: Pick<LinearGradientProps, 'colors'>) => (
  <LinearGradient colors={colors} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.track} />
);

const styles = StyleSheet.create({
  track: {height: 24, borderRadius: 12, borderWidth: 1, borderColor: Colors.GREY._ONE},
});
