import {useReducer} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {StageView} from './StageView';

/** Over a project: the stage that it is in. */
export function NavBarMoveToStage({data: {workspaceId}}: {data: {workspaceId: string}}) {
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

  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  return workspace ? <StageView workspace={workspace} /> : null;
}
