/*
 * Draws a button for each stack of a layer and marks the selected one. A press only tells the tree
 * to select that tab; the bar then follows the layer's `selected` cell. Each tab reads its look
 * from its own stack's cell.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {BarPart} from './BarPart';
import {useInsets} from './insets';
import {ICON_SIZE, TAB_BAR_HEIGHT} from './look';
import type {Layer, Stack} from './nodes';
import {ICON} from './partNames';
import {tree} from './tree';
import {useCell} from './useCell';

export function TabBar({layer}: {layer: Layer}) {
  const selected = useCell(layer.selected);
  // The inset is added to both the height and the padding, so the tabs keep their height: an inset
  // of 34 makes the bar 34 points higher, all of it below the tabs.
  const {bottom} = useInsets();

  return (
    <View accessibilityRole="tablist" style={[styles.bar, {height: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom}]}>
      {layer.stacks.map((stack, index) => (
        <Tab
          key={stack.key}
          stack={stack}
          isSelected={index === selected}
          onPress={() => tree.selectTab(layer, index)}
        />
      ))}
    </View>
  );
}

function Tab({stack, isSelected, onPress}: {stack: Stack; isSelected: boolean; onPress(): void}) {
  const tab = useCell(stack.tab);
  const iconColor = isSelected ? tab.selectedIconColor : tab.iconColor;
  const color = isSelected ? tab.selectedTextColor : tab.textColor;

  // The label replaces the texts inside for screen readers: a tab "Chats" with the badge "3" is
  // read as "Chats, 3 new". Without a badge, or with an empty one, neither the suffix nor the
  // bubble appears.
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={tab.badge ? `${tab.text}, ${tab.badge} new` : tab.text}
      aria-selected={isSelected}
      onPress={onPress}
      style={({pressed}) => [styles.tab, pressed && styles.pressed]}
      testID={tab.testID}
    >
      {tab.icon ? <BarPart name={ICON} passProps={{name: tab.icon, color: iconColor, size: ICON_SIZE}} /> : null}
      <Text numberOfLines={1} style={[styles.text, {color, fontFamily: tab.fontFamily, fontSize: tab.fontSize}]}>
        {tab.text}
      </Text>
      {tab.badge ? (
        <View style={[styles.badge, {backgroundColor: tab.badgeColor}]}>
          <Text style={[styles.count, {fontFamily: tab.fontFamily}]}>{tab.badge}</Text>
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The badge starts 3 points right of the tab's middle and grows to the right with longer counts.
 * Its least width equals its height, and the radius is half of that, so a short count sits in a
 * circle.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(0, 0, 0, 0.1)',
  },
  tab: {flex: 1, alignItems: 'center', paddingTop: 7},
  pressed: {opacity: 0.6},
  text: {marginTop: 3, lineHeight: 15},
  badge: {
    position: 'absolute',
    top: 2,
    left: '50%',
    marginLeft: 3,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {color: '#FFFFFF', fontSize: 12, lineHeight: 15},
});
