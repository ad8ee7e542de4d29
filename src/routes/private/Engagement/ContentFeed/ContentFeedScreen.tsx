/*
 * Fetches the blog feed on mount and shows a loader, an error with a retry button, or the
 * articles, depending on the status in `contentStore`. The fetch result is not used here: the
 * screen observes the store and renders again when the fields it reads change. The navigation
 * bar's close button and the screen hook share one `close`.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {Screens} from '@/constants/Screens';
import {ContentFeedService} from '@/controllers/ContentFeed/ContentFeedService';
import {ContentLinkOpener} from '@/controllers/ContentFeed/ContentLinkOpener';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {rootStore} from '@/stores/rootStore';
import {FeedItem} from './FeedItem';

const openLink = (link: string) => void ContentLinkOpener.open(link, {medium: 'content_feed', campaign: 'default'});

/**
 * The status is set first, so the loader replaces the error and its button while the new request
 * runs.
 */
function reload() {
  rootStore.contentStore.setLoading();
  void ContentFeedService.fetchAndParseRss();
}

/** Lists the latest articles of the Quillnest blog. */
export const ContentFeedScreen = observer(function ContentFeedScreen({componentId}: {componentId: string}) {
  // These reads must stay inside the observer, since MobX tracks what is read during its render.
  const {items, loadingStatus, errorString} = rootStore.contentStore;
  const close = () => NavigationAdapter.dismissModal(componentId, 'Content feed');
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'content_feed', pageName: 'content_feed'},
    close,
    buttonId => buttonId === Screens.CONTENT_FEED._CLOSE && close(),
  );
  // Unlike `reload`, this does not set the loading status itself.
  useOnMount(() => void ContentFeedService.fetchAndParseRss());

  if (loadingStatus === LoadingStatus._LOADING) {
    return (
      <View style={styles.loading}>
        <NewBrandLoader scale={0.8} />
      </View>
    );
  }
  // Checked before the list, so an error hides articles that are still in the store.
  if (loadingStatus === LoadingStatus._ERROR) {
    return (
      <EmptyState
        picture={unplugged}
        title="The blog could not be loaded"
        text={errorString}
        button={{text: 'Try again', onPress: reload}}
      />
    );
  }
  // Keys are list positions, so two articles with the same link cannot clash. A row's local state
  // would belong to its position rather than to its article.
  return (
    <VirtualList
      data={items}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({item}) => <FeedItem item={item} openLink={openLink} />}
    />
  );
});

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
