/*
 * Draws a workspace email through `BaseHtmlItemView` and hands it at most one attachment as its
 * child. A classic file wins over a flow, so an item with both ids shows just the file. Generated
 * emails get the fixed subject "Quillnest" in place of their own.
 */
import {observer} from 'mobx-react-lite';
import {BaseHtmlItemView, type MessageItemProps} from './BaseHtmlItemView';
import {SentFile} from './SentFile';
import {SentFlow} from './SentFlow';

export const FeedWSEmailItemView = observer(function FeedWSEmailItemView(props: MessageItemProps) {
  const {feedItem, workspace} = props;
  return (
    <BaseHtmlItemView {...props} subject={feedItem.isQNGenerated() ? 'Quillnest' : feedItem.subject}>
      {feedItem.workspaceFileId ? (
        <SentFile feedItem={feedItem} />
      ) : feedItem.flowId ? (
        <SentFlow feedItem={feedItem} workspaceId={workspace.id} />
      ) : null}
    </BaseHtmlItemView>
  );
});
