/*
 * Loads and shows the posts for one filter, and reports the posts that come into view as watched.
 * When a post has been created, the list either puts it on top itself or asks the server again.
 */
import {StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {OPPORTUNITIES_FILTER_TYPE} from '@/constants/AppConstants/OPPORTUNITIES_FILTER_TYPE';
import {Colors} from '@/constants/Colors';
import {type FeedItem, OpportunitiesController} from '@/controllers/Community/OpportunitiesController';
import {EmptyState, type EmptyStateProps} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {PendingFeed} from '@/src/app/Components/motion/PendingFeed';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {ISOCardView} from '../Posts/ISOCardView';

interface PostListProps {
  componentId: string;
  /** A value of `OPPORTUNITIES_FILTER_TYPE`. */
  filterType: number;
  empty: EmptyStateProps;
}

const watch = (items: FeedItem[]) => {
  for (const {entity} of items) OpportunitiesController.watchedOpp(entity.id);
};

/** The list is loaded again after each change. Only a new post is added without a request. */
export function PostList({componentId, filterType, empty}: PostListProps) {
  const loaded = useLoaded(async () => {
    const posts = await OpportunitiesController.getOpportunities(filterType);
    // Turns a missing answer into a failed load. An empty array passes, so the member sees the
    // empty state and not the failure text.
    if (!posts) throw new Error('The posts did not load');
    return posts;
  });
  useAppEvent(EVENT.COMMUNITY._ISO_HAS_BEEN_CREATED, created => {
    const isOwnList = filterType === OPPORTUNITIES_FILTER_TYPE._MY_OPPORTUNITIES;
    // Adding by hand needs the new post, the member's own list and loaded data to add to.
    // Otherwise the server decides what belongs here.
    if (!created || !isOwnList || loaded.status !== 'ready') return loaded.reload();
    // Removing the same entity first prevents two rows with one key: [A, B] with a new C becomes
    // [C, A, B], and with B again [B, A].
    loaded.setData((posts = []) => [created, ...posts.filter(({entity}) => entity !== created.entity)]);
  });

  return (
    <LoadedList
      {...loaded}
      canPull
      failureText="Opportunities could not be loaded"
      keyExtractor={({entity}) => entity.id}
      renderItem={({item}) => <ISOCardView data={item.entity} componentId={componentId} />}
      onView={watch}
      waiting={<PendingFeed />}
      empty={<EmptyState {...empty} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({list: {flex: 1, backgroundColor: Colors.WHITE._THREE}});
