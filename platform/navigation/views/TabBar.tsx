import {StyleSheet, View} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import {tree} from '@/platform/navigation/tree/tree';
import type {BottomTabsOptions} from '@/platform/navigation/types';
import {useInsets} from './insets';
import {TAB_BAR_HEIGHT} from './look';
import {Tab} from './Tab';
import {useCell} from './useCell';

interface TabBarProps {
  layer: Layer;
  shadow?: BottomTabsOptions['shadow'];
  strongFont?: string;
}

export function TabBar({layer, shadow, strongFont}: TabBarProps) {
  const selected = useCell(layer.selected);
  const {bottom} = useInsets();

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, {height: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom, boxShadow: shadowOf(shadow)}]}
    >
      {layer.stacks.map((stack, index) => (
        <Tab
          key={stack.key}
          stack={stack}
          isSelected={index === selected}
          strongFont={strongFont}
          onPress={() => tree.selectTab(layer, index)}
        />
      ))}
    </View>
  );
}

/** The colour is written with two digits for its opacity. */
const shadowOf = ({color = '#000000', radius = 0, opacity = 0}: BottomTabsOptions['shadow'] = {}) =>
  `0 0 ${radius}px ${color}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(0, 0, 0, 0.1)',
  },
});
