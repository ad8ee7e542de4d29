import {
  type ComponentType,
  isValidElement,
  memo,
  type ReactElement,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {flushSync} from 'react-dom';
import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native';
import type {ListProps, ListRow} from './types';
import {carriedOver, VisibleRows} from './VisibleRows';

/**
 * Renders the rows near the screen, and empty views as high as all other rows. They are in the normal flow of the page,
 * so the browser measures the rows, keeps the scroll position when rows are added above, and keeps sticky rows at the
 * top.
 */
export function List<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  isSticky,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  onEndReached,
  refreshing = false,
  onRefresh,
  onView,
  renderScrollComponent: _,
  style,
  ...scrolling
}: ListProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const all = useRef<View>(null);
  const gap = useRef<View>(null);
  const listener = useRef({onEndReached, onView, data});
  listener.current = {onEndReached, onView, data};

  const [rows] = useState(
    () =>
      new VisibleRows({
        // Not in the same frame as the scroll: on slow phones, a request takes half a frame.
        onEndReached: () => setTimeout(() => listener.current.onEndReached?.()),
        onView: places => listener.current.onView?.(places.map(place => listener.current.data[place])),
      }),
  );
  const keys = useMemo(() => data.map(keyExtractor), [data, keyExtractor]);
  const [chosen, choose] = useState(rows.drawn);
  const drawn = useMemo(() => carriedOver(chosen, keys), [chosen, keys]);

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({offset, animated}) => scroller.current?.scrollTo({y: offset, animated}),
  }));
  // Rows outside the screen are rendered as a transition, which doesn't delay frames.
  const follow = (fillHole = choose) => {
    // The `ResizeObserver` may report the list's last size when the list is already unmounted.
    const next = scroller.current && rows.look(asElement(scroller), asElement(all));
    if (next?.isHole) fillHole(next);
    else if (next) startTransition(() => choose(next));
  };
  useLayoutEffect(() => {
    rows.setDrawn(drawn, asElement(gap));
    follow();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the list mounts and unmounts
  useEffect(() => {
    const element = asElement(scroller);
    const onScroll = () => follow(next => flushSync(() => choose(next)));
    const observer = new ResizeObserver(() => {
      rows.measure();
      follow();
    });
    observer.observe(element);
    element.addEventListener('scroll', onScroll, {passive: true});
    const timer = setTimeout(() => {
      rows.prepareAhead();
      follow();
    }, MS_UNTIL_AHEAD);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
      element.removeEventListener('scroll', onScroll);
      rows.dispose();
    };
  }, []);

  const {heights, from, to} = drawn;
  let sticky = isSticky ? from - 1 : -1;
  while (sticky >= 0 && !isSticky?.(data[sticky])) sticky -= 1;
  const rowAt = (place: number) => (
    <Row
      key={keys[place]}
      item={data[place]}
      index={place}
      renderItem={renderItem as (row: ListRow<unknown>) => ReactElement}
      isSticky={isSticky?.(data[place])}
    />
  );
  const placeBetween = (first: number, last: number) => ({height: heights.topOf(last) - heights.topOf(first)});

  return (
    <ScrollView
      {...scrolling}
      keyboardShouldPersistTaps="handled"
      ref={scroller}
      style={[styles.list, style]}
      scrollEventThrottle={1}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      {draw(ListHeaderComponent)}
      <View ref={all} {...AS_ROWS} style={styles.rows}>
        <View style={placeBetween(0, sticky < 0 ? from : sticky)} />
        {sticky < 0 ? null : rowAt(sticky)}
        <View ref={gap} style={placeBetween(sticky < 0 ? from : sticky + 1, from)} />
        {Array.from({length: to - from}, (_, index) => rowAt(from + index))}
        <View style={placeBetween(to, keys.length)} />
      </View>
      {keys.length ? null : draw(ListEmptyComponent)}
      {draw(ListFooterComponent)}
    </ScrollView>
  );
}

/** Rows below the screen are rendered after this time, so that the first paint needn't wait for them. */
const MS_UNTIL_AHEAD = 20;

/**
 * The page's styles draw the focus outline inside of elements with `data-rows`, because the next row would cover it.
 */
const AS_ROWS = {dataSet: {rows: true}};

const asElement = (ref: {current: unknown}) => ref.current as HTMLElement;

const draw = (Part?: ReactElement | ComponentType | null) => (!Part || isValidElement(Part) ? Part : <Part />);

interface RowProps extends ListRow<unknown> {
  renderItem(row: ListRow<unknown>): ReactElement;
  isSticky?: boolean;
}

const Row = memo(({item, index, renderItem, isSticky}: RowProps) => (
  <View style={isSticky && styles.sticky}>{renderItem({item, index})}</View>
));

const styles = StyleSheet.create({
  // The list fills the height that is left. With its own height, it would shrink the views above it.
  list: {flexBasis: '0%'},
  /** With `block`, a new row moves the other rows, but the browser needn't lay them out again. */
  rows: {display: 'block'} as object,
  sticky: {position: 'sticky', top: 0, zIndex: 1} as object,
});
