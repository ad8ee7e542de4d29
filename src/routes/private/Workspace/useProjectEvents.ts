import {useEffect} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

interface ProjectEvents {
  /** Called when the server has newer data about the project. */
  onNews(isQuiet: boolean): void;
  onTitlePress(): void;
}

export function useProjectEvents(workspaceId: string, events: ProjectEvents) {
  const onTitlePress = useLatestCallback(events.onTitlePress);
  // With any other payload, the new data is already in the model, and the screen has rendered it.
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
