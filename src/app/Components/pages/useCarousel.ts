import {useCallback, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, useWindowDimensions} from 'react-native';

/** For a `ScrollView` with pages as wide as the window. The shown page stays in place when the window changes its width. */
export function useCarousel() {
  const {width} = useWindowDimensions();
  const ref = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  /** Differs from `width` until the pages have been laid out anew. Scroll positions say nothing about the page then. */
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
