/*
 * Draws `count` grey rows in the shape of search results, for the time until these have loaded. A
 * single animation surrounds all rows, so they pulse together between full and 45 % opacity.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView, animations} from '@/platform/animation';

animations.set('searchPlaceholder', {from: {opacity: 1}, to: {opacity: 0.45}});

export const SearchItemsPlaceholder = ({count}: {count: number}) => (
  <AnimatedView aria-hidden animation="searchPlaceholder" duration={900} iterationCount="infinite" isAlternating>
    {Array.from({length: count}, (_, index) => (
      <View key={String(index)} style={styles.row}>
        <View style={styles.picture} />
        <View style={styles.lines}>
          <View style={styles.line} />
          <View style={[styles.line, styles.short]} />
        </View>
      </View>
    ))}
  </AnimatedView>
);

/**
 * The height, gap, side padding and picture size repeat those of `SearchItem`. Change them
 * together, or the rows will change their shape when the results appear.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 14},
  picture: {width: 38, height: 38, borderRadius: 5, backgroundColor: Colors.GREY._ONE},
  lines: {flex: 1, gap: 8},
  line: {height: 12, borderRadius: 6, backgroundColor: Colors.GREY._ONE},
  short: {width: '60%'},
});
