import {type ComponentType, useEffect} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';

const TURNS_AFTER_MS = 5000;
/** A page that the scroll only passes is gone by then. */
const STAYS_AFTER_MS = 500;

interface CarouselProps {
  pages: ComponentType[];
  /** Told of a page that stays. */
  onChangePage(index: number): void;
}

/** Turns its pages by itself, round and round. Only the page in sight is drawn, so its entrance plays every time. */
export function Carousel({pages, onChangePage}: CarouselProps) {
  const {width, page, turnTo, scrollProps} = useCarousel();
  const current = Math.min(pages.length - 1, Math.max(0, page));

  // biome-ignore lint/correctness/useExhaustiveDependencies: every page, however it was reached, gets its full time
  useEffect(() => {
    const timers = [
      setTimeout(() => onChangePage(current), STAYS_AFTER_MS),
      setTimeout(() => turnTo((current + 1) % pages.length), TURNS_AFTER_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [current]);

  return (
    <View style={styles.carousel}>
      <ScrollView {...scrollProps} contentContainerStyle={styles.pages}>
        {pages.map((Page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <View key={index} style={[styles.page, {width}]}>
            {index === current && <Page />}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} accessibilityRole="tablist" testID="given look">
        {pages.map((_, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={index}
            accessibilityRole="tab"
            accessibilityLabel={`Page ${index + 1} of ${pages.length}`}
            aria-selected={index === current}
            onPress={() => turnTo(index)}
            style={styles.dotArea}
          >
            <View style={[styles.dot, index === current && styles.currentDot]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: {flex: 1},
  pages: {height: '100%'},
  page: {height: '100%'},
  dots: {flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginVertical: 4},
  dotArea: {width: 18, height: 44, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.GREY._FOUR},
  currentDot: {transform: [{scale: 1.5}], backgroundColor: Colors.BLUE._THREE},
});
