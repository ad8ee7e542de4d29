/*
 * Lays out a layer that has tabs: the panes fill the space, and the tab bar stands below them. The
 * options of the front decide whether the bar is shown and how it looks, so it can come and go
 * while the panes stay mounted.
 */
import {StyleSheet, View} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Stack} from '@/platform/navigation/tree/Stack';
import type {BottomTabsOptions} from '@/platform/navigation/types';
import {RoomToLeave, useInsets} from './insets';
import {Screens} from './Screens';
import {TabBar} from './TabBar';
import {TabPanes} from './TabPanes';
import {useFrontOptions} from './useFrontOptions';
import {useSubscribableValue} from './useSubscribableValue';

/** Loaded with the first layer that has tabs, so that it doesn't delay the screens before the login. */
export function Tabs({layer}: {layer: Layer}) {
  const selected = useSubscribableValue(layer.selected);
  const {bottomTabs, topBar} = useFrontOptions(layer);
  // Whatever is at the lower edge leaves room for the bottom inset. That is the tab bar if there
  // is one, otherwise the panes.
  const {top, bottom} = useInsets();
  // Only an explicit false hides the bar. Without the option it is shown.
  const hasBar = bottomTabs?.visible !== false;

  // `shadowOf` appends the opacity to the color: 0.2 becomes 51, which is "33". The color
  // therefore has to be written with six digits.
  return (
    <View style={styles.fill}>
      <RoomToLeave top={top} bottom={hasBar ? 0 : bottom}>
        <TabPanes stacks={layer.stacks} selected={selected} render={renderStack} />
      </RoomToLeave>
      {hasBar ? (
        <TabBar layer={layer} boxShadow={shadowOf(bottomTabs?.shadow)} selectedFont={topBar?.title?.fontFamily} />
      ) : null}
    </View>
  );
}

/**
 * Defined outside, so that a change of the options doesn't render the memoized panes again.
 */
const renderStack = (stack: Stack) => <Screens stack={stack} />;

/** Adds the opacity to the color as two hexadecimal digits. */
const shadowOf = ({color = '#000000', radius = 0, opacity = 0}: BottomTabsOptions['shadow'] = {}) =>
  `0 0 ${radius}px ${color}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;

const styles = StyleSheet.create({fill: {flex: 1}});
