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
  /** When the stage changes, the list starts at its top again. */
  stageId?: string;
  isShowStageName?: boolean;
  loadingMore?: boolean;
  /**
   * Given if the next page failed to load. If there are no rows, `ListEmptyComponent` has to show the error instead.
   */
  onLoadMoreAgain?(): void;
  onPress(workspace: Project): void;
  onEndReached?(): void;
  /** If given, the member can pull down the list to refresh it. Must also resolve if the refresh fails. */
  onRefresh?(): Promise<unknown>;
}

/** New pages are rendered with low priority, so that scrolling stays smooth. */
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
