import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView, animations} from '@/platform/animation';

animations.set('pendingFeed', {from: {opacity: 1}, to: {opacity: 0.45}});

const CARDS = ['first', 'second', 'third'];

export const PendingFeed = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={[styles.page, style]}>
    <AnimatedView animation="pendingFeed" duration={900} iterationCount="infinite" isAlternating style={styles.cards}>
      {CARDS.map(card => (
        <View key={card} style={styles.card}>
          <View style={styles.disc} />
          <View style={styles.lines}>
            <View style={[styles.line, styles.short]} />
            <View style={styles.line} />
            <View style={[styles.line, styles.long]} />
          </View>
        </View>
      ))}
    </AnimatedView>
  </View>
);

const grey = Colors.GREY._SEVEN;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  cards: {padding: 14, gap: 12},
  card: {flexDirection: 'row', gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE._ONE},
  disc: {width: 38, height: 38, borderRadius: 19, backgroundColor: grey},
  lines: {flex: 1, gap: 10, paddingVertical: 4},
  line: {height: 12, borderRadius: 6, backgroundColor: grey},
  short: {width: '45%'},
  long: {width: '80%'},
});
