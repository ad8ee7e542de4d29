/*
 * Draws one screen: its content with the current props, a top bar if it has one, and colored
 * strips where the system bars are. The insets at the top and bottom are each handled in one
 * place, either by a strip, by the top bar, or by the content through `RoomToLeave`. While it is
 * mounted, the tree knows about it.
 */
import {createElement, memo, useEffect, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {TOP_BAR} from '@/platform/navigation/tree/partNames';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import {RoomToLeave, useInsets} from './insets';
import {BAR, PAGE} from './look';
import {Part} from './Part';
import {ScreenErrorBoundary} from './ScreenErrorBoundary';
import {useSubscribableValue} from './useSubscribableValue';

export const ScreenView = memo(function ScreenView({screen}: {screen: Screen}) {
  const {layout, topBar, statusBar} = useSubscribableValue(screen.options);
  const props = useSubscribableValue(screen.props);
  const insets = useInsets();

  // The cleanup also runs if `screen` changes, so the tree gets a false for the old screen before
  // the true for the new one.
  useEffect(() => {
    tree.reportMounted(screen, true);
    return () => tree.reportMounted(screen, false);
  }, [screen]);

  // Memoized, so that a change of the options, such as a new button in the top bar, doesn't render the whole screen
  // again.
  const content = useMemo(
    () => screen.component && createElement(screen.component, {...props, componentId: screen.id}),
    [screen, props],
  );
  // A screen without a stack is an overlay. It is transparent unless its options name a color.
  const isOverlay = !screen.stack;
  const {hasTopBar} = screen;
  // Sheets get no strips, because these would cover what should show through around them.
  const isSheet = isOverlay || screen.stack?.layer?.isTransparent;
  const isBehindStatusBar = isSheet || hasTopBar || topBar?.drawBehind || statusBar?.drawBehind;
  const namedColor = layout?.componentBackgroundColor ?? layout?.backgroundColor;
  const backgroundColor = namedColor ?? (isOverlay ? 'transparent' : PAGE);
  // The strips are borders, so they take up room and can have another color than the page.
  const strips = {
    borderTopWidth: isBehindStatusBar ? 0 : insets.top,
    // Light icons need a dark background.
    borderTopColor: statusBar?.style === 'light' ? statusBar.backgroundColor : (namedColor ?? BAR),
    borderBottomWidth: isSheet ? 0 : insets.bottom,
    borderBottomColor: namedColor ?? BAR,
  };
  // With a top inset of 24, a plain screen has a border of 24 and passes 0 on. With a top bar
  // there is no border, because the bar itself is 24 higher, and again 0 is passed on. If the bar
  // is drawn over the content, the content starts at the upper edge and has to leave the 24
  // itself.
  const isBelowStatusBar = !isBehindStatusBar || (hasTopBar && !topBar?.drawBehind);

  return (
    <View style={[styles.fill, {backgroundColor}, strips]}>
      <ScreenErrorBoundary screen={screen} isSheet={Boolean(isSheet)}>
        {hasTopBar ? <Part name={TOP_BAR} passProps={{screen}} /> : null}
        <RoomToLeave top={isBelowStatusBar ? 0 : insets.top} bottom={isSheet ? insets.bottom : 0}>
          <View style={styles.fill}>{content}</View>
        </RoomToLeave>
      </ScreenErrorBoundary>
    </View>
  );
});

const styles = StyleSheet.create({fill: {flex: 1, pointerEvents: 'box-none'}});
