import {useCallback, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, useWindowDimensions} from 'react-native';

/** If the width of the window changes, the same page stays visible. */
export function useCarousel() {
  const {width} = useWindowDimensions();
  const ref = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  /** Until this equals `width`, the scroll position doesn't tell which page is shown. */
  const pageWidth = useRef(width);
  const turnTo = useCallback(
    (index: number, animated = true) => ref.current?.scrollTo({x: index * pageWidth.current, animated}),
    [],
  );

  const scrollProps = {
    ref,
    horizontal: true,
    pagingEnabled: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      if (pageWidth.current === width) setPage(Math.round(nativeEvent.contentOffset.x / width));
    },
    onContentSizeChange() {
      if (pageWidth.current === width) return;
      pageWidth.current = width;
      turnTo(page, false);
    },
  };
  return {width, page, turnTo, scrollProps};
}
