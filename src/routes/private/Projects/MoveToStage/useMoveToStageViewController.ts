/*
 * Handles the choice of a new stage for a project. It provides the stages, loads them if there are
 * none yet, and marks the current one. A tap doesn't move the project here: it is announced on the
 * event bus with the workspace and the chosen stage, and the screen closes right after.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import {Screens} from '@/constants/Screens';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {PipelineStage} from '@/stores/PipelineStagesStore';

export interface MoveToStageProps {
  componentId: string;
  data: ReturnType<typeof WorkspaceController.getMoveWorkspaceToStageData>;
}

const {_TAPPED, _SUCCESS} = ANALYTICS_EVENT_NAMES;

const track = (event: string, action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {...properties});

export function useMoveToStageViewController({componentId, data}: MoveToStageProps) {
  const {workspaceId, isArchived, appPath, source} = data;
  // Both analytics events of a move carry this origin, so the tap and the later success can be
  // matched to the same entry point.
  const from = {app_path: appPath, source};

  const close = () => NavigationAdapter.dismissModal(componentId, 'AC14');
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === Screens.PIPELINE.WORKSPACE.MOVE_TO_STAGE._CLOSE) close();
  });
  useOnMount(() => QNAnalyticsController.startScreen('Move To Stage View'));

  const stages = data.dataSource();
  // A filled list short-circuits the loading: with 5 stages the callback returns 5 and requests
  // nothing. With 0 it asks the controller for an update.
  const {status, reload} = useLoaded(async () => stages.length || PipelineStagesController.updatePipelineStages());

  return {
    stages,
    status,
    reload,
    /** An archived project isn't in any stage. */
    selectedId: isArchived ? undefined : data.selectedId,

    onStagePress(newStage: PipelineStage) {
      // The workspace is looked up at the time of the tap. If it can't be found, nothing is sent
      // and the screen stays open.
      const workspace = WorkspaceController.getWorkspaceById(workspaceId);
      if (!workspace) return;
      track(_TAPPED, 'move_to', {page: 'event_details', ...from});
      AppEventBus.syncEmit(HANDLE_WORKSPACE, {
        type: EVENT.HANDLE_WORKSPACE_EVENTS._MOVE_TO_STAGE,
        newStage,
        workspace,
        onFinish: isArchived ? () => track(_SUCCESS, 'unarchive', {page: 'event', ...from}) : undefined,
      });
      // This doesn't wait for `onFinish`, which is passed along just for archived projects, to
      // track that they were taken out of the archive.
      close();
    },
  };
}
