/*
 * Draws a search pill without text, whose tap is recorded and then opens the search modal.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';

async function openSearch() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'go_to_search', {page: 'pipeline'});
  // The search's code is loaded by a tap rather than along with the top bar. Later taps get the
  // same module from the import cache, so they don't wait for it again.
  const {SearchViewController} = await import('@/controllers/Search/SearchViewController');
  await SearchViewController.showSearchAllModal();
}

/** Opens the search through everything that the member has. */
export const NavBarPipeline = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Search"
    onPress={openSearch}
    style={({pressed}) => [styles.area, pressed && styles.pressed]}
  >
    <View style={styles.pill}>
      <Icon name="search-16" color={Colors.GREY._TWO} />
    </View>
  </Pressable>
);

/**
 * The area is 44 high around a pill of 32, so taps up to 6 above and below it count too.
 */
const styles = StyleSheet.create({
  area: {alignSelf: 'center', height: 44, justifyContent: 'center'},
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
});
