import {Children, type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ParallaxList, ParallaxListContext} from './ParallaxList';

interface WrapperViewPagerProps {
  selectedIndex: number;
  lists: readonly ParallaxList[];
  children: ReactNode;
}

/** A page is mounted when the member first opens it, and then stays mounted with its scroll position. */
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
  // `visibility` only works in browsers. It also excludes the hidden page from keyboard navigation.
  aside: {opacity: 0, pointerEvents: 'none', visibility: 'hidden'},
});
