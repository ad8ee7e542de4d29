import {type ComponentType, useEffect} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';

const TURNS_AFTER_MS = 5000;
/** After this time, the member has really stopped at a page, and isn't just scrolling past it. */
const STAYS_AFTER_MS = 500;

interface CarouselProps {
  pages: ComponentType[];
  /** Called with a page at which the member has stopped. */
  onChangePage(index: number): void;
}

/** Only the visible page is rendered, so its animation runs every time. */
export function Carousel({pages, onChangePage}: CarouselProps) {
  const {width, page, turnTo, scrollProps} = useCarousel();
  const current = Math.min(pages.length - 1, Math.max(0, page));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time starts again with each page, however it opened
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
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
          <View key={index} style={[styles.page, {width}]}>
            {index === current && <Page />}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} accessibilityRole="tablist" testID="given look">
        {pages.map((_, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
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
