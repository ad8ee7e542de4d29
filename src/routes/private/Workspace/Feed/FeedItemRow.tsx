/*
 * Chooses the view for one item of the feed and keeps its errors away from the rest. `FeedItemRow`
 * sets up the error boundary, and `Item` inside it decides by the item's type. Activities go on to
 * `ActivityItem`, which decides by action and object type. Messages and emails share a layout with
 * the sender's image beside the card.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Log} from '@/core/Log';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {ErrorBoundary} from '@/platform/ErrorBoundary';
import {FeedActivityItemView} from './Activities/FeedActivityItemView';
import {FeedFlowActivityItem} from './Activities/FeedFlowActivityItem';
import {FeedInquiryActivityItem} from './Activities/FeedInquiryActivityItem';
import {FeedStaticActivityItemView} from './Activities/FeedStaticActivityItemView';
import type {FeedItemProps} from './FeedItemProps';
import {FeedMessageItemView} from './Messages/FeedMessageItemView';
import {FeedWSEmailItemView} from './Messages/FeedWSEmailItemView';
import {SenderImage} from './Messages/SenderImage';

/**
 * The callbacks take the item or user, so the list can pass the same functions to every row.
 */
interface FeedItemRowProps extends FeedItemProps {
  onReply(feedItem: NonRealmFeedItem): void;
  onUserPress(user: NonRealmUser): void;
}

/** Messages that were written in the project. All other types are emails. */
const MESSAGES = ['feed_message', 'workspace_message'];
/**
 * These are action types of activities, not types of feed items.
 */
const ABOUT_PEOPLE = ['added_user', 'assigned_user'];

/** If an item can't be rendered, the others are still shown. */
export const FeedItemRow = observer(function FeedItemRow(props: FeedItemRowProps) {
  const {id, type} = props.feedItem;
  return (
    <ErrorBoundary onFailure={error => Log.error(`The feed item ${id} of type ${type} cannot be drawn`, error)}>
      <Item {...props} />
    </ErrorBoundary>
  );
});

/**
 * Has to be a component of its own: an error boundary catches errors of the components below it,
 * not those thrown while its parent renders.
 */
const Item = observer(function Item({onReply, onUserPress, ...item}: FeedItemRowProps) {
  const {feedItem} = item;
  if (feedItem.type === 'activity') return <ActivityItem {...item} />;
  if (feedItem.type === 'new_inquiry') return <FeedInquiryActivityItem {...item} />;

  // A missing or unknown type is shown as an email.
  const MessageView = MESSAGES.includes(feedItem.type ?? '') ? FeedMessageItemView : FeedWSEmailItemView;
  return (
    <View style={styles.message}>
      <SenderImage feedItem={feedItem} onPress={onUserPress} />
      <View style={styles.card}>
        <MessageView {...item} onReplyPress={() => onReply(feedItem)} />
      </View>
    </View>
  );
});

/**
 * The action type is checked first, so an activity about added or assigned people gets the static
 * view even if its object is a flow.
 */
function ActivityItem(item: FeedItemProps) {
  const {activityActionType = '', activityObjectType} = item.feedItem;
  if (ABOUT_PEOPLE.includes(activityActionType)) return <FeedStaticActivityItemView {...item} />;
  return activityObjectType === 'flow' ? <FeedFlowActivityItem {...item} /> : <FeedActivityItemView {...item} />;
}

/**
 * The card takes the width that the sender's image leaves.
 */
const styles = StyleSheet.create({
  message: {flexDirection: 'row', gap: 10},
  card: {flex: 1},
});
