import {observer} from 'mobx-react-lite';
import {BaseHtmlItemView, type MessageItemProps} from './BaseHtmlItemView';

/** A message that was written in the project. */
export const FeedMessageItemView = observer(function FeedMessageItemView(props: MessageItemProps) {
  return <BaseHtmlItemView {...props} subject={props.feedItem.subject} />;
});
