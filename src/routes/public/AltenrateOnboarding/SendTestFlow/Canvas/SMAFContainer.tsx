/*
 * Wraps a mock document in a white card with a grey title bar and two dots, placed below the safe
 * area at the top of the screen.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {IS_IPHONE} from '@/platform/device';

/** Shows a document inside a picture of a browser window. */
export function SMAFContainer({children}: {children: ReactNode}) {
  const insets = useSafeAreaInsets();
  // With a top inset of 47, the card starts at 77 on an iPhone and at 62 elsewhere.
  return (
    <View style={[styles.card, {marginTop: insets.top + (IS_IPHONE ? 30 : 15)}]}>
      <View style={styles.titleBar}>
        <View style={styles.dot} />
        <View style={styles.dot} />
      </View>
      {children}
    </View>
  );
}

/**
 * Hiding the overflow makes the title bar follow the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: 16,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 12px rgba(0, 18, 71, 0.08)',
  },
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 20,
    paddingHorizontal: 10,
    backgroundColor: Colors.GREY._FOUR,
  },
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.WHITE._THREE},
});
