import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';

/** The distances from the business that the member can choose, in miles. */
export const RADII = [25, 50, 75, 100, 125, 150, 175];
const LONG = [25, 100, 175];

export const RadiusTrack = () => (
  <View style={styles.track}>
    <View style={styles.rail} />
    {RADII.map(miles => (
      <View key={miles} style={[styles.mark, LONG.includes(miles) && styles.long]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  // The center of the thumb stays half its width away from the slider's ends, so the track is shorter than the slider.
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 18,
    marginHorizontal: 12,
  },
  rail: {position: 'absolute', left: 0, right: 0, top: 8, height: 2, backgroundColor: Colors.GREY._FOUR},
  mark: {width: 2, height: 8, backgroundColor: Colors.GREY._FOUR},
  long: {height: 18},
});
