/*
 * Shows pages under a scrollable tab bar, where the member can tap or swipe. `TabNavigation` picks
 * the list of tabs and renders nothing if there are none, so `Tabs` can rely on at least one
 * route. `Tabs` holds the current index, which taps, swipes and the ref's `goToTabIndex` all
 * change.
 */
import {type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {type Route, TabBar, TabView} from 'react-native-tab-view';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {inertProps} from '@/src/app/Components/pages/inertProps';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface TabRoute extends Route {
  title: string;
}

/** The titles in a tab bar must be unique, because they are also the keys. */
interface TabInfo {
  title: string;
  testID?: string;
}

interface TabNavigationProps {
  tabsArray?: (TabInfo & {component: ComponentType})[];
  /** Tabs whose pages are rendered by `renderTabs`. */
  tabsInfo?: TabInfo[];
  /**
   * Takes precedence over the components in `tabsArray`.
   */
  renderTabs?(route: TabRoute): ReactNode;
  /** Renders a page only when the member opens its tab for the first time. */
  isLazy?: boolean;
  /**
   * Called when a tab in the bar is pressed, not after a swipe or `goToTabIndex`.
   */
  onTabChange?(route: TabRoute): void;
  tabBarExtraStyle?: StyleProp<ViewStyle>;
  indicatorExtraStyle?: StyleProp<ViewStyle>;
  ref?: Ref<{goToTabIndex(index: number): void}>;
}

/** The tabs are those of the first render, later changes are ignored. */
export function TabNavigation(props: TabNavigationProps) {
  // An empty `tabsArray` counts as missing, so `tabsInfo` is used then.
  const tabs = props.tabsArray?.length ? props.tabsArray : props.tabsInfo;
  return tabs?.length ? <Tabs {...props} tabs={tabs} /> : null;
}

function Tabs({
  tabs,
  tabsArray = [],
  renderTabs,
  isLazy,
  onTabChange,
  tabBarExtraStyle,
  indicatorExtraStyle,
  ref,
}: TabNavigationProps & {tabs: TabInfo[]}) {
  const {width} = useWindowDimensions();
  const [index, setIndex] = useState(0);
  // The initializer runs once, which keeps the routes and their keys stable while `index` points
  // into them.
  const [routes] = useState(() => tabs.map(({title, testID}): TabRoute => ({key: title, title, testID})));
  // `setIndex` keeps its identity between renders, so the handle never needs to be rebuilt.
  useImperativeHandle(ref, () => ({goToTabIndex: setIndex}), []);

  const renderPage = (route: TabRoute) => {
    // The key is the title, so this finds the tab that the route was made from. A tab given only
    // in `tabsInfo` has no component, and its page is empty without `renderTabs`.
    const Page = tabsArray.find(({title}) => title === route.key)?.component;
    return Page ? <Page /> : null;
  };

  // Pages beside the current one can stay mounted, so they are made inert. Tabs share the window's
  // width equally: 360 with three tabs gives 120 each. A single tab is as wide as its label needs.
  return (
    <TabView
      navigationState={{index, routes}}
      onIndexChange={setIndex}
      lazy={isLazy}
      initialLayout={{width}}
      renderScene={({route}) => (
        <View {...(route !== routes[index] && inertProps)} style={styles.page}>
          {(renderTabs ?? renderPage)(route)}
        </View>
      )}
      renderTabBar={barProps => (
        <TabBar
          {...barProps}
          scrollEnabled
          onTabPress={({route}) => onTabChange?.(route)}
          style={[styles.bar, tabBarExtraStyle]}
          indicatorStyle={[styles.indicator, indicatorExtraStyle]}
          tabStyle={[styles.tab, {width: routes.length > 1 ? width / routes.length : 'auto'}]}
        />
      )}
      commonOptions={{label: ({route, focused}) => <TabLabel title={route.title ?? ''} isCurrent={focused} />}}
    />
  );
}

/**
 * Upper case is applied only here, so the route's key and title keep their original spelling.
 */
const TabLabel = ({title, isCurrent}: {title: string; isCurrent: boolean}) => (
  <PaperText style={[styles.label, isCurrent && styles.current]}>{title.toUpperCase()}</PaperText>
);

const styles = StyleSheet.create({
  page: {flex: 1},
  bar: {
    height: 50,
    backgroundColor: Colors._TRANSPARENT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    boxShadow: 'none',
    elevation: 0,
  },
  indicator: {height: 3, backgroundColor: Colors.BLUE._THREE},
  tab: {paddingHorizontal: 8},
  label: {
    textAlign: 'center',
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 14,
    lineHeight: 15,
    fontWeight: '400',
    color: Colors.GREY._TWO,
  },
  current: {color: Colors.BLACK._TWO},
});
