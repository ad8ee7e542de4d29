import {TasksController} from '@/controllers/Tasks/TasksController';
import {attempt} from '@/core/attempt';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSetupGuideUpdated} from '@/src/routes/public/SetupGuideProgress/useSetupGuideUpdated';

export function useToolsTab(componentId: string) {
  useSetupGuideUpdated(componentId, 'tools', 'tools');
  useOnMount(() => void attempt('Counting the tasks', () => TasksController.initTasks()));
}
