import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {Colors} from '@/constants/Colors';
import {LoadState} from '@/constants/LoadState';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {IS_IPHONE} from '@/platform/device';
import {ListSortBarView} from '@/src/app/Components/ListSortBarView';
import {loadedLater} from '@/src/app/Components/loadedLater';
import {NewBrandLoader} from '@/src/app/Components/NewBrandLoader';
import {PipelineWorkspacesView} from '@/src/app/Components/PipelineWorkspacesView';
import {PipelineBar} from './PipelineBar';
import {PipelineFailure} from './PipelineFailure';
import {LOAD_FAILED, usePipelineViewController} from './usePipelineViewController';

// Most members have projects, so its pictures come when they are needed.
const EmptyStage = loadedLater(() => import('./EmptyStage').then(module => module.EmptyStage));

const PSEUDO_STAGES: string[] = [PIPELINE.ACTIVE_PROJECTS._KEY, PIPELINE.ARCHIVED._KEY];

/** The stages, and the projects of the selected one. */
export const PipelineView = observer(function PipelineView() {
  const {selectedStageId, projects, loadState, hasFailed, isWaiting, ...pipeline} = usePipelineViewController();

  return (
    <View style={styles.page}>
      <PipelineBar selectedStageId={selectedStageId} onStagePress={pipeline.onStagePress} />
      <ListSortBarView
        style={styles.sortBar}
        isAscending={pipeline.sortIsAscending}
        selectedSortPropertyName={pipeline.sortByTitle}
        onSortPropertyPress={pipeline.onSortByPressed}
        onSortOrderPress={pipeline.onSortOrderPressed}
      />
      <View style={styles.divider} />
      {isWaiting ? (
        <View style={styles.loader}>
          <NewBrandLoader scale={0.6} />
        </View>
      ) : (
        <PipelineWorkspacesView
          stageId={selectedStageId}
          sortedWorkspaces={projects}
          isShowStageName={PSEUDO_STAGES.includes(selectedStageId)}
          loadingMore={loadState === LoadState.LOADING_MORE}
          onLoadMoreAgain={pipeline.onLoadMoreAgain}
          onEndReached={pipeline.onEndOfListReach}
          onRefresh={pipeline.onRefresh}
          onPress={pipeline.onProjectPressed}
          contentContainerStyle={isWidgetShown() ? styles.listOverWidget : styles.list}
          ListEmptyComponent={
            hasFailed ? (
              <PipelineFailure text={LOAD_FAILED} onRetry={pipeline.onRefresh} />
            ) : (
              <EmptyStage stageId={selectedStageId} />
            )
          }
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: IS_IPHONE ? 24 : 12, backgroundColor: Colors.WHITE._THREE},
  sortBar: {marginTop: 12},
  divider: {height: 0.5, backgroundColor: Colors.GREY._FOUR},
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  list: {paddingBottom: 92},
  listOverWidget: {paddingBottom: 222},
});
