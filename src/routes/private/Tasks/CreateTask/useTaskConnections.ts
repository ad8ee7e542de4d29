/*
 * Handles the choice of project and assignee for the task form and keeps the two consistent.
 * Choosing or removing a project resets the assignee to the member, and the list of assignees is
 * built from the project that is set in the form. That project is loaded beforehand, because
 * `candidates` looks it up synchronously.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {TaskPerson} from '@/model/entities/NonRealmTask';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {useFormState} from '@/src/app/Components/fields/useFormState';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {candidates, me} from './candidates';

export interface TaskForm {
  description: string;
  /** A date such as "2024-03-05", or an empty string. */
  dueDate: string;
  assignee?: TaskPerson;
  project?: {id: string; name: string};
}

/** A task can be saved without the members of its project, so a slow connection covers the form only this long. */
const MAX_COVER_MS = 10_000;

const load = (workspaceId: string, limitInMs?: number) =>
  tryAndLog('The project of a task', () => WorkspaceController.getWorkspace(workspaceId), limitInMs);

/** Only members of the project can be assigned. */
export function useTaskConnections(
  {values, setFieldValue}: Pick<ReturnType<typeof useFormState<TaskForm>>, 'values' | 'setFieldValue'>,
  page: string,
) {
  const track = (type: string, action: string) => QNAnalyticsController.newTrackWithProperties(type, action, {page});

  // A task opened with a project needs its members too. This load runs without a cover or a time
  // limit, so the form can be used meanwhile.
  useOnMount(() => {
    const {project} = values;
    if (project) void load(project.id);
  });

  // Changes the form before loading, so the project is set even if the load fails or takes longer
  // than the limit. `finally` removes the cover in either case.
  const connect = (id: string, name?: string | null) => {
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'task workspace selected');
    // The earlier assignee may not belong to the new project, whereas the member comes first in
    // every list of `candidates`.
    setFieldValue('assignee', me());
    setFieldValue('project', {id, name: name ?? ''});
    LoadingViewController.showLoading();
    void load(id, MAX_COVER_MS).finally(LoadingViewController.dismissLoading);
  };

  const chooseProject = () =>
    ProjectViewController.showAttachToWorkspace(
      {
        type: 'task',
        // With a workspace, `take` runs at once. Otherwise the screen for a new project is pushed
        // onto the picker and gets `take` as its callback, so both ways connect the project and
        // then dismiss the picker.
        onWorkspaceChosenCallback(workspace, _workspaceId, pickerId) {
          const take = ({id, eventName}: {id: string; eventName?: string | null}) => {
            connect(id, eventName);
            NavigationAdapter.dismissModal(pickerId, 'task project');
          };
          if (workspace) take(workspace);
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
