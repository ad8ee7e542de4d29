import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';

/** `percent` is between 0 and 100. */
export const ProgressLine = ({percent}: {percent: number}) => (
  <View accessibilityRole="progressbar" accessibilityLabel="Progress" aria-valuenow={percent} style={styles.line}>
    <View style={[styles.done, {width: `${percent}%`}]} />
  </View>
);

const styles = StyleSheet.create({
  line: {height: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.GREY._FOUR},
  done: {height: 12, borderRadius: 6, backgroundColor: Colors.BLUE._THREE},
});
