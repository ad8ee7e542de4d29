import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';

const SHADE = ['rgba(0,0,0,0.59)', 'rgba(0,0,0,0.42)', 'rgba(0,0,0,0.45)', 'rgba(0,0,0,0.62)'] as const;

/** A dark layer between a photo and its white text, so that the text is readable on bright photos, too. */
export const PhotoOverlay = () => (
  <LinearGradient colors={SHADE} locations={[0, 0.38, 0.7, 1]} style={StyleSheet.absoluteFill} />
);
