/*
 * Lists the recently sent files under a title with their count. The rows come from the store,
 * while the status and the retry come from the provider's context, so files that are already in
 * the store show even while a load runs or after it fails. The spinner and the failure message
 * stand in the list's footer, above the caller's own footer, and only appear when there are no
 * files. What a press does is left to the caller, which lets two screens share this list.
 */
import {observer} from 'mobx-react-lite';
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import type {TemplateRecord} from '@/controllers/SmartFiles/Templates/templateFolders';
import {getSharedAtString} from '@/controllers/SmartFiles/Templates/templateTexts';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {SectionedList} from '@/src/app/Components/lists/SectionedList';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {rootStore} from '@/stores/rootStore';
import {useCreateFlowContext} from './CreateFlowProvider';
import {SectionHeader} from './SectionHeader';
import {TemplateListItemView} from './TemplateListItemView';

interface RecentFileListProps {
  /** The name of this page in analytics events. */
  page: string;
  onPress(file: TemplateRecord): void;
  footer?: ReactElement;
  /**
   * Unless this is set, no row shows a star, even if the file is starred.
   */
  hasStars?: boolean;
  /** The test id of the rows. Each row adds its index. */
  testID?: string;
}

export const RecentFileList = observer(function RecentFileList({
  page,
  onPress,
  footer,
  hasStars = false,
  testID,
}: RecentFileListProps) {
  const {recentlySent} = useCreateFlowContext();
  const files = rootStore.flowTemplatesStore.recentlySentFlows as readonly TemplateRecord[];
  const {status} = recentlySent;
  // Keeps the title from claiming zero files too early. With no files and the status `loading` or
  // `failed`, the title is empty and `SectionHeader` draws nothing. With no files and `ready`, it
  // starts with "0 recently sent", and with three files it starts with "3 recently sent" whatever
  // the status.
  const isKnown = files.length > 0 || status === 'ready';
  const title = isKnown ? `${files.length} recently sent ${EntityUINames.SMART_FILES_MANY}` : '';

  // The event is sent before the caller's handler runs, and carries the page name to tell the
  // screens apart.
  const open = (file: TemplateRecord) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'template', {page});
    onPress(file);
  };
  return (
    <SectionedList<TemplateRecord, {title: string; data: readonly TemplateRecord[]}>
      data={[{title, data: files}]}
      keyExtractor={({_id}) => _id}
      renderSectionHeader={SectionHeader}
      renderItem={({item, index}) => (
        <TemplateListItemView
          title={item.title}
          actionBlockTypes={item.action_block_types}
          subtitleTwo={getSharedAtString(item.shared_at, item.project?.event_name)}
          isStarred={hasStars && item.starred}
          thumbnailData={item.thumbnail_image}
          onPress={() => open(item)}
          testID={testID && testID + index}
        />
      )}
      ListFooterComponent={
        <>
          {!files.length && status === 'loading' ? (
            <View style={styles.loading}>
              <Spinner />
            </View>
          ) : null}
          {!files.length && status === 'failed' ? (
            <LoadFailure text="Files could not be loaded" onRetry={() => void recentlySent.reload()} />
          ) : null}
          {footer}
        </>
      }
    />
  );
});

const styles = StyleSheet.create({loading: {alignItems: 'center', paddingVertical: 16}});
