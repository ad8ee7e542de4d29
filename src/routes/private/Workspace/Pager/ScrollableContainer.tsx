import {Children, type ReactElement, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {F8SegmentedControl} from './F8SegmentedControl';
import {ParallaxBackground, type ProjectCover} from './ParallaxBackground';
import {useScrollableContainer} from './useScrollableContainer';
import {WrapperViewPager} from './WrapperViewPager';

interface ScrollableContainerProps extends ProjectCover {
  /** The pages; the title of each is the label of its tab. */
  children: ReactNode;
  title?: string;
  subtitle?: string;
  selectedSegment: number;
  onSegmentChange(index: number): void;
  /** Called with the scroll position of the visible page. */
  onScroll(y: number): void;
  /** Shown instead of the pages. */
  errorView?: ReactNode;
}

/** Pages with tabs, below a header that collapses when the visible page is scrolled. */
export function ScrollableContainer({
  children,
  selectedSegment,
  onSegmentChange,
  onScroll,
  errorView,
  ...header
}: ScrollableContainerProps) {
  const pages = Children.toArray(children) as ReactElement<{title: string}>[];
  const {offset, distance, lists, handleSelectSegment} = useScrollableContainer({
    count: pages.length,
    selected: selectedSegment,
    onSegmentChange,
    onScroll,
  });

  return (
    <View style={styles.container}>
      <ParallaxBackground {...header} offset={offset} distance={distance}>
        {pages.length ? (
          <F8SegmentedControl
            values={pages.map(page => page.props.title)}
            selectedIndex={selectedSegment}
            selectionColor={Colors.BLUE._THREE}
            onChange={handleSelectSegment}
          />
        ) : null}
      </ParallaxBackground>
      {errorView ?? (
        <WrapperViewPager lists={lists} selectedIndex={selectedSegment}>
          {pages}
        </WrapperViewPager>
      )}
    </View>
  );
}

const styles = StyleSheet.create({container: {flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE._ONE}});
