/*
 * Draws the row of tabs at the lower edge of a layer. It doesn't keep the selection itself: a
 * press goes to the tree, and the bar follows when the layer's `selected` changes.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import {tree} from '@/platform/navigation/tree/tree';
import {useInsets} from './insets';
import {TAB_BAR_HEIGHT} from './look';
import {Tab} from './Tab';
import {useSubscribableValue} from './useSubscribableValue';

interface TabBarProps {
  layer: Layer;
  /**
   * A finished CSS value. As a string it is compared by its content, so an equal shadow doesn't
   * undo the memo.
   */
  boxShadow: string;
  selectedFont?: string;
}

/** Memoized, so that the tab bar isn't rendered again when a screen opens in a tab. */
export const TabBar = memo(function TabBar({layer, boxShadow, selectedFont}: TabBarProps) {
  const selected = useSubscribableValue(layer.selected);
  // Added to both the height and the padding. With an inset of 34 the bar is 34 higher, and the
  // tabs keep the same room above it.
  const {bottom} = useInsets();

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, {height: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom, boxShadow}]}
    >
      {layer.stacks.map((stack, index) => (
        <Tab
          key={stack.key}
          stack={stack}
          isSelected={index === selected}
          selectedFont={selectedFont}
          onPress={() => tree.selectTab(layer, index)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(0, 0, 0, 0.1)',
  },
});
