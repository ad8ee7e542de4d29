import {StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {FollowingView} from '@/platform/scrollOffset';
import type {ScrollOffset} from '@/platform/scrollOffset/types';

interface FillIntoDarkViewProps {
  scrollY: ScrollOffset;
  /** How far the content scrolls until the strip is dark. */
  height: number;
}

/** Gets dark while the image scrolls away, so that the white icons of the top bar stay readable. */
export const FillIntoDarkView = ({scrollY, height}: FillIntoDarkViewProps) => (
  <FollowingView
    offset={scrollY}
    opacity={[
      [0, height],
      [0, 0.8],
    ]}
    style={[styles.strip, {height: SCREEN._NAV_BAR_HEIGHT + (SCREEN._STATUS_BAR_HEIGHT ?? 0)}]}
  />
);

const styles = StyleSheet.create({
  strip: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#000000', pointerEvents: 'none'},
});
