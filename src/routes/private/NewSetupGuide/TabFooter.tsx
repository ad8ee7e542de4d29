/*
 * Keeps a tab's floating elements at the bottom of the screen and above whatever else appears
 * there. Their positions and the widget's visibility are read during the render, so `observer` can
 * follow the observable ones.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {GlidingView} from '@/platform/animation/GlidingView';
import {snackbarHeight} from '@/src/app/Components/notices/snackbarHeight';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';

/**
 * Defined outside the component, because a new lazy component on each render would mount the
 * widget again.
 */
const SetupGuideWidget = lazyComponent(() => import('./SetupGuideWidget').then(module => module.SetupGuideWidget));

interface TabFooterProps {
  isRaised?: boolean;
  /** The tab's round button. */
  children?: ReactNode;
}

/** The tab's round button and the setup guide's widget. Both move up while a notice is shown. */
export const TabFooter = observer(function TabFooter({isRaised, children}: TabFooterProps) {
  // Both reasons lead to the same `bottom` of 56 and don't add up. The notice's height does: with
  // a notice of 50, the footer stands 106 above the bottom.
  const isHigh = isRaised || TimeTrackerController.instance.isBarShowing;
  return (
    <GlidingView translateY={-snackbarHeight.get()} style={[styles.foot, isHigh && styles.high]}>
      {children}
      {isWidgetShown() ? <SetupGuideWidget /> : null}
    </GlidingView>
  );
});

/**
 * `box-none` lets touches on the empty parts of the footer reach the content below, while its
 * children still receive theirs.
 */
const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 16,
    alignItems: 'flex-end',
    gap: 12,
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
  high: {bottom: 56},
});
