import {observer} from 'mobx-react-lite';
import {BaseHtmlItemView, type MessageItemProps} from './BaseHtmlItemView';
import {SentFile} from './SentFile';
import {SentFlow} from './SentFlow';

/** An email of the project, with the file that was sent in it. */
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
