import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {attempt} from '@/core/attempt';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {TaskPerson} from '@/model/entities/NonRealmTask';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {useFormState} from '@/src/app/Components/useFormState';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {candidates, me} from './candidates';

export interface TaskForm {
  description: string;
  /** A day key, or nothing. */
  dueDate: string;
  assignee?: TaskPerson;
  project?: {id: string; name: string; hasMembers: boolean};
}

const load = (workspaceId: string) => WorkspaceController.instance.getWorkspaceWrapper(workspaceId);

/** The project that a task belongs to, and who does it. Only people of the project can. */
export function useTaskConnections(
  {values, setFieldValue}: Pick<ReturnType<typeof useFormState<TaskForm>>, 'values' | 'setFieldValue'>,
  page: string,
) {
  const track = (type: string, action: string) => QNAnalyticsController.newTrackWithProperties(type, action, {page});

  useOnMount(() => {
    const {project} = values;
    if (project) void attempt('The project of a task', () => load(project.id));
  });

  const connect = async (id: string) => {
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'task workspace selected');
    setFieldValue('assignee', me());
    const show = (workspace?: NonRealmWorkspace) =>
      setFieldValue('project', {id, name: workspace?.eventName ?? '', hasMembers: !workspace?.isWorkspaceEmpty()});
    show(WorkspaceController.getWorkspaceById(id));
    await attempt('The project of a task', async () => show(await load(id)));
  };

  const chooseProject = () =>
    ProjectViewController.showAttachToWorkspace(
      {
        type: 'task',
        onWorkspaceChosenCallback(_workspace, workspaceId, pickerId) {
          const take = ({id}: {id: string}) => {
            void connect(id);
            NavigationAdapter.dismissModal(pickerId, 'task project');
          };
          if (workspaceId) take({id: workspaceId});
          else void EventViewController.pushCreateEvent(pickerId, page, take);
        },
      },
      'What project is this for?',
    );

  const chooseAssignee = () => {
    track(ANALYTICS_EVENT_NAMES._ACTION, 'open_assignees_list');
    return ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.TasksAssigneeListActionSheet},
      {
        assigneeList: candidates(values.project?.id),
        selectedAssignee: values.assignee,
        onAssigneeSelected: person => setFieldValue('assignee', person),
      },
    );
  };

  return {
    onAssigneePress: chooseAssignee,
    onProjectPress: chooseProject,
    onProjectRemove() {
      track(ANALYTICS_EVENT_NAMES._TAPPED, 'task workspace removed');
      setFieldValue('project', undefined);
      setFieldValue('assignee', me());
    },
  };
}
