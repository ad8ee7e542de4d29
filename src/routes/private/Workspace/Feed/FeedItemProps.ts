import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** What every kind of item in the feed is given. */
export interface FeedItemProps {
  feedItem: NonRealmFeedItem;
  workspace: NonRealmWorkspace;
  /** Of the project screen. */
  componentId: string;
}
