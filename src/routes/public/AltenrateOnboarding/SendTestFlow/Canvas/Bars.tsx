import {type DimensionValue, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';

/** Grey lines that are shown instead of text. */
export const Bars = ({widths}: {widths: DimensionValue[]}) => (
  <View style={styles.bars}>
    {widths.map((width, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places
      <View key={index} style={[styles.bar, {width}]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bars: {gap: 4},
  bar: {height: 5, borderRadius: 2.5, backgroundColor: Colors.GREY._SEVEN},
});
