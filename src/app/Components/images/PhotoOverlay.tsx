import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';

const SHADE = ['rgba(0,0,0,0.59)', 'rgba(0,0,0,0.42)', 'rgba(0,0,0,0.45)', 'rgba(0,0,0,0.62)'] as const;

/** Lies between a photo and its white texts, so that they can be read on a white dress, too. */
export const PhotoOverlay = () => (
  <LinearGradient colors={SHADE} locations={[0, 0.38, 0.7, 1]} style={StyleSheet.absoluteFill} />
);
