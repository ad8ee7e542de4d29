/*
 * Draws a row of equally wide tabs that look like one divided control. It holds no state: a press
 * reports the index, and the selection moves when the parent passes a new `selectedIndex`. Each
 * tab takes its badge from the same position in a second list.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ControlTabsProps {
  /** Must be unique, because they are also the keys. */
  values: readonly string[];
  /**
   * Matched to `values` by index. A shorter list is fine: tabs past its end get no badge.
   */
  badges?: readonly ReactNode[];
  /** If it matches no tab, no tab is selected. */
  selectedIndex: number;
  onTabPress(index: number): void;
  tabTextStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  /**
   * Turning it off dims the whole row and disables each tab, yet the selected one stays marked.
   */
  isEnabled?: boolean;
  tabsContainerStyle?: StyleProp<ViewStyle>;
}

/** The parent keeps the selected index. */
export const ControlTabs = ({
  values,
  badges = [],
  selectedIndex,
  onTabPress,
  tabTextStyle,
  allowFontScaling,
  isEnabled = true,
  tabsContainerStyle,
}: ControlTabsProps) => (
  <View accessibilityRole="tablist" style={[styles.row, !isEnabled && styles.disabled, tabsContainerStyle]}>
    {values.map((value, index) => {
      // The active tab gets no press handler, so `onTabPress` is not called for the index that is
      // already selected.
      const isActive = index === selectedIndex;
      return (
        <Pressable
          key={value}
          accessibilityRole="tab"
          accessibilityLabel={value}
          aria-selected={isActive}
          disabled={!isEnabled}
          onPress={isActive ? undefined : () => onTabPress(index)}
          style={({pressed}) => [
            styles.tab,
            index === 0 && styles.first,
            index === values.length - 1 && styles.last,
            isActive && styles.active,
            pressed && !isActive && styles.pressed,
          ]}
        >
          <PaperText
            numberOfLines={2}
            allowFontScaling={allowFontScaling}
            style={[Typography.body14, styles.text, isActive && styles.activeText, tabTextStyle]}
          >
            {value}
          </PaperText>
          {badges[index]}
        </Pressable>
      );
    })}
  </View>
);

/**
 * Each tab but the first moves 1 to the left, so that neighbouring borders lie on each other
 * instead of doubling. The active tab's `zIndex` lifts its coloured border above the next tab,
 * which would otherwise cover the shared edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  disabled: {opacity: 0.6},
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginLeft: -1,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Colors.GREY._FOUR,
  },
  first: {marginLeft: 0, borderTopLeftRadius: 5, borderBottomLeftRadius: 5},
  last: {borderTopRightRadius: 5, borderBottomRightRadius: 5},
  active: {zIndex: 1, borderColor: Colors.BLUE._THREE, backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
  text: {flexShrink: 1, textAlign: 'center', color: Colors.GREY._TWO},
  activeText: {color: Colors.BLUE._THREE},
});
