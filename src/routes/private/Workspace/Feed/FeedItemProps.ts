/*
 * The props that views of feed items share, whatever the item's type.
 */
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

export interface FeedItemProps {
  feedItem: NonRealmFeedItem;
  workspace: NonRealmWorkspace;
  componentId: string;
}
