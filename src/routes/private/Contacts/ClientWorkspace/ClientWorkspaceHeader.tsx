/*
 * Draws the bar with a client's picture, name and company, which collapses as the page below it
 * scrolls. It holds no state: both nested views follow the scroll offset that the parent shares
 * with its scroll view. The outer one shifts the whole bar upwards, while the inner one fades and
 * shrinks just the content.
 */
import {StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {FollowingView} from '@/platform/scrollOffset';
import type {Course, ScrollOffset} from '@/platform/scrollOffset/types';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Falls back to 0 so that the sums below stay numbers where no status bar height is defined.
 */
const CLOCK = SCREEN._STATUS_BAR_HEIGHT ?? 0;
/**
 * Shared with the screen, which pads its content by this height, and with the loading view, whose
 * header is equally high. With a status bar of 40 it is 240.
 */
export const HEADER_HEIGHT = 200 + CLOCK;
/** How far the header moves up while the page is scrolled. */
const DISTANCE = 100;

/**
 * The first pair holds scroll offsets, the second the values at them: at 120 the header has moved
 * up by 100, which leaves 100 plus the status bar in view.
 */
const MOVING_UP: Course = [
  [0, 120],
  [0, -DISTANCE],
];
/**
 * Ends at 100, before the movement ends at 120, so the content is gone by the time the header
 * comes to rest.
 */
const FADING: Course = [
  [0, 100],
  [1, 0],
];
const SHRINKING: Course = [
  [0, 100],
  [1, 0.6],
];

interface ClientWorkspaceHeaderProps {
  name: string;
  company?: string | null;
  initials?: string;
  offset: ScrollOffset;
}

/**
 * The background and border belong to the outer view, which doesn't fade, so the collapsed bar
 * still covers the page that scrolls beneath it.
 */
export function ClientWorkspaceHeader({name, company, initials, offset}: ClientWorkspaceHeaderProps) {
  return (
    <FollowingView offset={offset} translateY={MOVING_UP} style={styles.header}>
      <FollowingView offset={offset} opacity={FADING} scale={SHRINKING} style={styles.content}>
        <UserImage disabled displayWidth={54} initials={initials} />
        <PaperText accessibilityRole="header" numberOfLines={2} style={[Typography.display24, styles.name]}>
          {name}
        </PaperText>
        {company ? (
          <PaperText numberOfLines={1} style={[Typography.body16, styles.company]}>
            {company}
          </PaperText>
        ) : null}
      </FollowingView>
    </FollowingView>
  );
}

/**
 * The absolute position takes the header out of the layout, so the page has to leave room for it.
 * The top padding includes the status bar, which keeps the centred content below it.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    paddingTop: 24 + CLOCK,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  content: {alignItems: 'center', gap: 6, paddingHorizontal: 48},
  name: {lineHeight: 30, textAlign: 'center'},
  company: {color: Colors.GREY._TWO},
});
