/*
 * Puts one search into tabs: an overview of all results first, then a tab for each category in
 * `data.types`. All tabs read the same store from `useSearchScreen`, so they share one term and
 * one set of results. "See more" in the first tab leads to the tab that covers the type.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Colors} from '@/constants/Colors';
import {typesOf} from '@/controllers/Search/SearchStore';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SearchResultsList} from '@/src/app/Components/lists/search/SearchResultsList';
import {TabNavigation} from '@/src/app/Components/pages/TabNavigation';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import type {SearchScreenProps} from '../SearchData';
import {useSearchScreen} from '../useSearchScreen';
import {AllTab} from './AllTab';

const {ALL} = SEARCH.SEARCH_RESULTS.CATEGORIES;

export function SearchAllScreen(props: SearchScreenProps) {
  const store = useSearchScreen(props);
  // The order matters, as `onSeeMorePress` uses positions in this array as tab indexes.
  const tabs = [ALL, ...props.data.types];
  const navigation = useRef<{goToTabIndex(index: number): void}>(null);

  // Sections go by type but tabs by category, so the first tab whose types include the pressed one
  // is taken. If that is the second entry of `data.types`, the index is 2, because `ALL` holds 0.
  const onSeeMorePress = (type: string) => {
    const index = tabs.findIndex(category => typesOf(category).includes(type));
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'go_to_search_tab', {
      to_tab: tabs[index],
      from_tab: ALL,
      see_more: 'see_more',
    });
    navigation.current?.goToTabIndex(index);
  };

  // The types are copied before `reverse`, which changes an array in place and would otherwise
  // alter the one `typesOf` returned.
  return (
    <View style={styles.screen}>
      <TabNavigation
        ref={navigation}
        isLazy
        tabsInfo={tabs.map(title => ({title}))}
        renderTabs={({key}) =>
          key === ALL ? (
            <AllTab store={store} onSeeMorePress={onSeeMorePress} />
          ) : (
            // Smart files come before classic ones.
            <SearchResultsList store={store} types={[...typesOf(key)].reverse()} />
          )
        }
      />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
