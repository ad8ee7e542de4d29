/*
 * Draws the screen where a member looks for creatives by text and filters, then opens a profile
 * from the results. The search state lives in useMemberSearch: typed text and the chosen filter go
 * in through its setters, and the members, title and status that come back decide what is drawn.
 * Each row reports its connection status when tapped, and that status is tracked before the
 * profile opens.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import nobody from '@/src/assets/illustrations/empty-search.svg';
import {MemberRow} from './MemberRow';
import {useMemberSearch} from './useMemberSearch';

const ANALYTICS = {mainEvent: 'load', eventName: 'search_creatives', pageName: 'Discover Search View'};

export const DiscoverSearch = observer(function DiscoverSearch({componentId}: {componentId: string}) {
  // Three parts of the screen depend on status: 'loading' marks the search box as busy, 'failed'
  // puts a retry notice above the list, and 'ready' allows the empty state. Tying the empty state
  // to 'ready' keeps the screen from claiming that nobody matches while a search still runs or
  // after it has failed.
  const {term, setTerm, filter, setFilter, count, members, title, status, reload} = useMemberSearch();
  // Shared by the Cancel button and the navigation hook, so both leave the screen in the same way.
  const close = () => NavigationAdapter.dismissModal(componentId, 'AA7');
  useNavigationScreen(componentId, ANALYTICS, close);

  // Here type is the connection status that MemberRow passes to onPress, not a kind of creative.
  const open = (id: string, type: string) => {
    QNAnalyticsController.newTrackWithProperties('action', 'view_profile', {page: 'discover_search', type});
    DeepLinkingController.actionOnDeepLink({networkProfileId: id});
  };
  // The filter screen gets the current filter and hands its choice to setFilter. No reload is
  // needed here, because the filter is a dependency of the load in useMemberSearch.
  const openFilter = () =>
    void OpportunitiesViewController.showFilterScreen(componentId, {filter, onSelectFilter: setFilter});

  // The badge uses a conditional with null instead of &&, because a count of 0 would otherwise be
  // rendered as a bare number outside a text element, which React Native rejects.
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <View style={styles.field}>
          <SearchBox
            value={term}
            placeholder="50k Creatives"
            isSearching={status === 'loading'}
            onChangeText={setTerm}
          />
        </View>
        <Pressable accessibilityRole="button" style={styles.action} onPress={close}>
          <PaperText style={[Typography.body16, styles.grey]}>Cancel</PaperText>
        </Pressable>
      </View>
      <View style={styles.header}>
        <PaperText accessibilityLiveRegion="polite" style={[Typography.display24, styles.title]}>
          {title}
        </PaperText>
        {count ? (
          <View style={styles.badge}>
            <PaperText style={[Typography.emphasis12, styles.count]}>{count}</PaperText>
          </View>
        ) : null}
        <Pressable accessibilityRole="button" style={styles.action} onPress={openFilter}>
          <PaperText style={[Typography.title14, styles.filter]}>FILTER</PaperText>
        </Pressable>
      </View>
      {status === 'failed' ? <LoadFailure text="Creatives could not be loaded" onRetry={reload} /> : null}
      <VirtualList
        data={members}
        renderItem={({item}) => (
          <MemberRow
            member={item}
            isSelf={item.id === UserController.getConnectedUserID()}
            onPress={type => open(item.id, type)}
          />
        )}
        ListEmptyComponent={
          status === 'ready' ? (
            <EmptyState picture={nobody} title="Hmmmm..." text="No Creatives match that search" />
          ) : null
        }
      />
    </View>
  );
});

/**
 * With a minimum width and height of 20 and a radius of 10, a one-digit count sits in a circle,
 * and a wider one stretches the badge.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  bar: {flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingRight: 6},
  field: {flex: 1},
  action: {height: 44, justifyContent: 'center', paddingHorizontal: 8},
  grey: {color: Colors.GREY._TWO},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingLeft: 14, paddingRight: 6},
  title: {flex: 1},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Colors._QUILLNEST,
  },
  count: {color: Colors.WHITE._ONE},
  filter: {color: Colors._QUILLNEST},
});
