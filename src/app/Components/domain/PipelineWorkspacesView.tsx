import {useDeferredValue, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {type ListedProject, PipelineWorkspaceItem} from '@/src/app/Components/domain/PipelineWorkspaceItem';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {VirtualList, type VirtualListProps} from '@/src/app/Components/lists/VirtualList';
import {Spinner} from '@/src/app/Components/motion/Spinner';

type ListProps<Project> = Pick<VirtualListProps<Project>, 'ListEmptyComponent' | 'contentContainerStyle'>;

interface PipelineWorkspacesViewProps<Project extends ListedProject> extends ListProps<Project> {
  sortedWorkspaces: readonly Project[];
  /** Every stage opens at its top. */
  stageId?: string;
  isShowStageName?: boolean;
  loadingMore?: boolean;
  /** Given when the next page has failed. Without rows the empty view tells of it. */
  onLoadMoreAgain?(): void;
  onPress(workspace: Project): void;
  onEndReached?(): void;
  /** With it the list can be pulled down. Resolves when the refresh is over, however it went. */
  onRefresh?(): Promise<unknown>;
}

/**
 * The list of projects, in the order in which its host hands them over. Who scrolls notices nothing of a page that
 * arrives: it is drawn between the frames.
 */
export function PipelineWorkspacesView<Project extends ListedProject>(props: PipelineWorkspacesViewProps<Project>) {
  const calm = useDeferredValue(props);
  return useMemo(() => <Projects {...calm} />, [calm]);
}

function Projects<Project extends ListedProject>({
  sortedWorkspaces,
  stageId,
  isShowStageName,
  loadingMore,
  onLoadMoreAgain,
  onPress,
  onRefresh,
  ...listProps
}: PipelineWorkspacesViewProps<Project>) {
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    if (refreshing) return;
    setRefreshing(true);
    await onRefresh?.();
    setRefreshing(false);
  };

  return (
    <VirtualList
      {...listProps}
      key={stageId}
      data={sortedWorkspaces}
      renderItem={({item}) => (
        <PipelineWorkspaceItem workspace={item} isShowStageName={isShowStageName} onPress={onPress} />
      )}
      ListFooterComponent={
        <Footer isLoading={loadingMore} onRetry={sortedWorkspaces.length ? onLoadMoreAgain : undefined} />
      }
      refreshing={refreshing}
      onRefresh={onRefresh && (() => void refresh())}
    />
  );
}

function Footer({isLoading, onRetry}: {isLoading?: boolean; onRetry?(): void}) {
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Spinner size={35} color={Colors._QUILLNEST} />
      </View>
    );
  }
  return onRetry ? <LoadFailure onRetry={onRetry} /> : <View style={styles.footer} />;
}

const styles = StyleSheet.create({
  footer: {height: 10},
  loading: {alignItems: 'center', paddingTop: 12},
});
