import {Pressable, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {SearchViewController} from '@/controllers/Search/SearchViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/Icon';

function openSearch() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'go_to_search', {page: 'pipeline'});
  void SearchViewController.showSearchAllModal();
}

/** Over the projects: the way to the search through everything. */
export const NavBarPipeline = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Search"
    hitSlop={6}
    onPress={openSearch}
    style={({pressed}) => [styles.pill, pressed && styles.pressed]}
  >
    <Icon name="search-16" color={Colors.GREY._TWO} />
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
});
