/*
 * Connects the tools tab to the setup guide and, when the tab mounts, has the tasks counted
 * without waiting for the result.
 */
import {TasksController} from '@/controllers/Tasks/TasksController';
import {tryAndLog} from '@/core/tryAndLog';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSetupGuideUpdated} from '@/src/routes/public/SetupGuideProgress/useSetupGuideUpdated';

export function useToolsTab(componentId: string) {
  useSetupGuideUpdated(componentId, 'tools', 'tools');
  useOnMount(() => void tryAndLog('Counting the tasks', () => TasksController.initTasks()));
}
