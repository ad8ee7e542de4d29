import {useEffect} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

interface ProjectEvents {
  /** The server has news of the project. */
  onNews(isQuiet: boolean): void;
  onTitlePress(): void;
}

/** What the rest of the app tells an open project. */
export function useProjectEvents(workspaceId: string, events: ProjectEvents) {
  const onTitlePress = useLatestCallback(events.onTitlePress);
  // Any other payload comes with news that are in the model already, from where the screen draws.
  const onRefresh = useLatestCallback((payload?: object) => {
    const isQuiet = !!payload && 'isQuiet' in payload;
    if (!payload || isQuiet) events.onNews(isQuiet);
  });

  useEffect(() => {
    const {addListener} = AppEventBus.instance;
    const titlePressed = WorkspaceController.generateListenerName(EVENT.WORKSPACE._TITLE_PRESSED, workspaceId);
    const subscriptions = [
      addListener(EVENT.MODAL._REFRESH_WORKSPACE, onRefresh),
      addListener(EVENT.WORKSPACE_FILE._UPDATED, onRefresh),
      addListener(titlePressed, onTitlePress),
    ];
    WorkspaceController.workspaceAddedToFocus(workspaceId);
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      WorkspaceController.workspaceRemovedFromFocus();
    };
  }, [workspaceId, onTitlePress, onRefresh]);
}
