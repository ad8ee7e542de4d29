import {Children, type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ParallaxList, ParallaxListContext} from './ParallaxList';

interface WrapperViewPagerProps {
  selectedIndex: number;
  /** One for each page. */
  lists: readonly ParallaxList[];
  children: ReactNode;
}

/** Shows one page. The others are built when their turn comes, and keep their place from then on. */
export function WrapperViewPager({selectedIndex, lists, children}: WrapperViewPagerProps) {
  const opened = useRef(new Set<number>()).current;
  opened.add(selectedIndex);

  return (
    <View style={styles.pager}>
      {Children.toArray(children).map((page, index) => {
        if (!opened.has(index)) return null;
        const isShown = index === selectedIndex;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: pages never change places
            key={`r_${index}`}
            aria-hidden={!isShown}
            importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
            style={[styles.page, !isShown && styles.aside]}
          >
            <ParallaxListContext value={lists[index]}>{page}</ParallaxListContext>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: {flex: 1},
  page: StyleSheet.absoluteFill,
  // Only the browser knows `visibility`, which also takes the page out of the keyboard's way.
  aside: {opacity: 0, pointerEvents: 'none', visibility: 'hidden'},
});
