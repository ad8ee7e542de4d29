/*
 * Lets the member pick the project of a meeting. A picker opens on top of the meeting's editor; an
 * existing project and a newly created one both end in `connect`, which loads the workspace,
 * passes its ids and event name to `setProject` and pops back to the editor.
 */
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {Log} from '@/core/Log';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {Navigation} from '@/navigation/Navigation';
import {notices} from '@/navigation/notices';
import type {MeetingFields} from './entries/CalendarItemEvent';

export type MeetingProject = Pick<MeetingFields, 'workspaceId' | 'eventId' | 'eventName'>;

interface ProjectChoice {
  /** The id of the meeting's editor. The app returns there after the member has chosen a project. */
  componentId: string;
  page: string;
  setProject(project: MeetingProject): void;
}

export function chooseProject({componentId, page, setProject}: ProjectChoice) {
  const connect = async (id: string) => {
    LoadingViewController.showLoading();
    try {
      const {event} = await WorkspaceController.getWorkspace(id);
      // Set before the pop, so that the editor has the project when it is shown again. If loading
      // fails, neither step runs and the meeting keeps its project.
      setProject({workspaceId: id, eventId: event?.id, eventName: event?.name});
      await Navigation.popTo(componentId);
    } catch (error) {
      Log.log('The project of a meeting did not load', error);
      notices.error('An error occurred, please try again later.');
    } finally {
      LoadingViewController.dismissLoading();
    }
  };

  return ProjectViewController.pushAttachToWorkspace(
    {
      type: 'meeting',
      onWorkspaceChosenCallback(_workspace, workspaceId, pickerId) {
        // Without an id, the screen for a new project opens from the picker, and its callback
        // feeds the new id into the same path. `connect` reports its own errors, so its promise
        // can be dropped.
        if (workspaceId) void connect(workspaceId);
        else void EventViewController.pushCreateEvent(pickerId, page, ({id}) => void connect(id));
      },
    },
    'What project is this for?',
    componentId,
    ANALYTICS_PAGES._CALENDAR,
  );
}
