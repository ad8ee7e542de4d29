/*
 * Draws one tab: an icon, a line of text and a badge, where its options have them. It subscribes
 * to the options of its own stack, so a new badge doesn't render the other tabs. Whether it is
 * selected comes from the tab bar, which also handles the press.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {windowSize} from '@/platform/device';
import {ICON} from '@/platform/navigation/tree/partNames';
import type {Stack} from '@/platform/navigation/tree/Stack';
import {ICON_SIZE} from './look';
import {Part} from './Part';
import {useSubscribableValue} from './useSubscribableValue';

interface TabProps {
  stack: Stack;
  isSelected: boolean;
  selectedFont?: string;
  onPress(): void;
}

export function Tab({stack, isSelected, selectedFont, onPress}: TabProps) {
  const tab = useSubscribableValue(stack.tab);
  const iconColor = isSelected ? tab.selectedIconColor : tab.iconColor;
  const color = isSelected ? tab.selectedTextColor : tab.textColor;
  // `selectedFont` only counts for the selected tab. Without it, the tab keeps its own font. The
  // badge uses the tab's own font in both states.
  const fontFamily = (isSelected && selectedFont) || tab.fontFamily;

  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={({pressed}) => [styles.tab, pressed && styles.pressed]}
      testID={tab.testID}
    >
      {tab.icon ? <Part name={ICON} passProps={{name: tab.icon, color: iconColor, size: ICON_SIZE}} /> : null}
      <Text numberOfLines={1} style={[styles.text, {color, fontFamily, fontSize: isNarrow ? 10 : tab.fontSize}]}>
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
 * Measured once, when the module loads, so a later change of the window's width has no effect. At
 * a width of 359 the text has size 10, at 360 the size from the options.
 */
const isNarrow = windowSize().width < 360;

/**
 * The badge starts 3 to the right of the tab's middle, however wide the tab is. One digit fits
 * into a circle of 18, and a longer text stretches it sideways.
 */
const styles = StyleSheet.create({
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
