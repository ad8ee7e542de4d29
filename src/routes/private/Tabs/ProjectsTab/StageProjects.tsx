/*
 * Shows the projects of one stage, or what stands in for them. While the hook reports waiting, a
 * loader takes the whole place; after that the list is rendered, and it gets either the failure
 * page or the empty stage as its empty component. Refreshing, loading more and presses go to the
 * hook's handlers.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {PipelineWorkspacesView} from '@/src/app/Components/domain/PipelineWorkspacesView';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {PipelineFailure} from './PipelineFailure';
import {LOAD_FAILED, useStageProjects} from './useStageProjects';

// Most members have projects. So this component and its images are only loaded when they are needed.
const EmptyStage = lazyComponent(() => import('./EmptyStage').then(module => module.EmptyStage));

/**
 * These two lists aren't a single pipeline stage, so their projects show the stage name. The type
 * is string[] so that includes accepts the stage id.
 */
const PSEUDO_STAGES: string[] = [PIPELINE.ACTIVE_PROJECTS._KEY, PIPELINE.ARCHIVED._KEY];

/** A component of its own, so that the rest of the pipeline doesn't render again when more projects have loaded. */
export const StageProjects = observer(function StageProjects({stageId}: {stageId: string}) {
  const {projects, hasFailed, isWaiting, isLoadingMore, ...stage} = useStageProjects(stageId);

  // Returning early keeps the "no projects" page from showing before the first answer is there.
  if (isWaiting) {
    return (
      <View style={styles.loader}>
        <NewBrandLoader scale={0.6} />
      </View>
    );
  }
  // A failure is shown through the empty component, so projects that are already there aren't
  // replaced by it.
  return (
    <PipelineWorkspacesView
      stageId={stageId}
      sortedWorkspaces={projects}
      isShowStageName={PSEUDO_STAGES.includes(stageId)}
      loadingMore={isLoadingMore}
      onLoadMoreAgain={stage.onLoadMoreAgain}
      onEndReached={stage.onEndReached}
      onRefresh={stage.onRefresh}
      onPress={stage.onPress}
      contentContainerStyle={isWidgetShown() ? styles.listOverWidget : styles.list}
      ListEmptyComponent={
        hasFailed ? <PipelineFailure text={LOAD_FAILED} onRetry={stage.onRefresh} /> : <EmptyStage stageId={stageId} />
      }
    />
  );
});

/**
 * The widget needs 130 points more at the end of the list (222 instead of 92).
 */
const styles = StyleSheet.create({
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  list: {paddingBottom: 92},
  listOverWidget: {paddingBottom: 222},
});
