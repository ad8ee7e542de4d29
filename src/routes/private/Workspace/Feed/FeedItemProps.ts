import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** The props that every kind of feed item gets. */
export interface FeedItemProps {
  feedItem: NonRealmFeedItem;
  workspace: NonRealmWorkspace;
  /** The id of the project screen. */
  componentId: string;
}
