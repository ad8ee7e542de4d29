/*
 * Connects StageView to the model: it looks up the project on each render and redraws when the
 * project's stage or the pipeline changes. With neither the model's project nor the screen's data,
 * nothing is drawn.
 */
import {useReducer} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {StageView, type StageViewProps} from './StageView';

interface ProjectOfBar {
  workspaceId: string;
  /** The data that the screen was opened with. It's used until the model contains the project. */
  workspace?(): StageViewProps['workspace'];
}

export function NavBarMoveToStage({data: {workspaceId, workspace: known}}: {data: ProjectOfBar}) {
  // The model is read during rendering without an observer, so the listeners need this counter to
  // force a new render.
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useOnMount(() => {
    const moved = WorkspaceController.generateListenerName(EVENT.WORKSPACE._STAGE_UPDATED_REFRESH, workspaceId);
    const subscriptions = [moved, EVENT.PIPELINE._UPDATED].map(event =>
      AppEventBus.instance.addListener(event, redraw),
    );
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  });

  const held = WorkspaceController.getWorkspaceById(workspaceId);
  const workspace = held ?? known?.();
  // Only the model's copy can allow a move; with the screen's data the stage is shown but can't be
  // tapped.
  const canMove = !!held?.event && !held.event.isInViewMode;
  return workspace ? <StageView workspace={workspace} canMove={canMove} /> : null;
}
