/*
 * Creates a project on the server, stores it in the app and tells the rest of the app about it.
 * `createProject` turns a form's values into the server's keys for `_createProject`, which also
 * takes a ready request. The project is stored before its id is returned, whereas the stages, the
 * analytics and the rating prompt follow in `finish` without holding up the caller.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {whenModalsClose} from '@/navigation/whenModalsClose';
import {features} from '../features';
import {PipelineStagesController} from '../PipelineStagesController';
import {WorkspaceSortingController} from '../WorkspaceSortingController';
import {createProjectOnce, notifyProjectFailure} from './createProjectOnce';
import {type NewProject, newProjectFields} from './newProjectFields';

/** The keys of `fields` are those of the server. */
export type Creation = {data: {fields: object; analytics?: Record<string, unknown>}};

type NewClient = {
  fullName?: string;
  email?: string;
  phoneNumber?: string;
  address?: string;
  notes?: string;
  company?: unknown;
};

/** Called with the id of a project that was created only after the member had tapped RETRY. */
type OnRetried = (workspaceId: string) => void;

/** Resolves with the id of the new project, or undefined if it wasn't created. */
export function createProject(project: NewProject & NewClient, onRetried?: OnRetried) {
  // The keys after the spread win over equal keys from `newProjectFields`. Values that the caller
  // left out are undefined here, and `JSON.stringify` drops them from the name that
  // `createProjectOnce` gives the attempt.
  const fields = {
    ...newProjectFields(project),
    full_name: project.fullName,
    email: project.email,
    phone_number: project.phoneNumber,
    address: project.address,
    notes: project.notes,
    company: project.company,
  };
  return _createProject({data: {fields}}, onRetried);
}

export async function _createProject(creation: Creation, onRetried?: OnRetried): Promise<string | undefined> {
  LoadingViewController.showLoading({title: 'Creating a new project', layout: 'B'});
  let record: RawRecord & {_id: string};
  try {
    record = await createProjectOnce(creation.data.fields, WorkspaceService.serverCreateInquiry);
  } catch (error) {
    Log.log('Failed creating project', error);
    void AppEventBus.asyncEmit(EVENT.WORKFLOW.PROJECT.CREATION._FAILURE);
    LoadingViewController.dismissLoading();
    // By the time of a tap, the first call has long resolved with undefined, so `onRetried` is how
    // the caller learns the id. The retry passes the same `creation`, which gives the attempt the
    // same name in `createProjectOnce`. If it fails too, it shows a notice of its own, and
    // `onRetried` runs only for the attempt that succeeds.
    notifyProjectFailure(error, async () => {
      const workspaceId = await _createProject(creation, onRetried);
      if (workspaceId) onRetried?.(workspaceId);
    });
    return undefined;
  }
  await keepNewProject(record);
  // Not awaited, because `finish` ends by waiting for the modals to close, and the caller needs
  // the id before that.
  void finish(record._id, creation);
  return record._id;
}

/** Must run before the project's screen opens, because the screen looks up the stored project by its id. */
export async function keepNewProject(record: RawRecord) {
  const merge = () => WorkspaceSortingController.handleResultArray([record], []);
  const keep = () => NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, record);
  // Storing the record directly is the fallback for a merge that didn't succeed. After a
  // successful merge it is skipped.
  if (!(await tryAndLog('Merging the new project', merge))) await tryAndLog('Keeping the new project', keep);
}

async function finish(workspaceId: string, {data}: Creation) {
  LoadingViewController.dismissLoading();
  // Read from the store, because `record` is only the raw response. If the project couldn't be
  // stored, there is no event and the calendar is left alone.
  const event = NonRealmWorkspaceManager.instance.getById(workspaceId)?.event;
  if (event) features.calendar.invalidateEvent(event);
  // Awaited before the events below, so that their listeners don't start while the stages are
  // still being updated.
  await tryAndLog('The stages after a new project', PipelineStagesController.updatePipelineStages);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'save_inquiry', data.analytics);
  void AppEventBus.asyncEmit(
    EVENT.WORKFLOW.PROJECT.CREATION._SUCCESS,
    NonRealmWorkspaceManager.instance.getById(workspaceId),
  );
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED, {goTo: 0});
  // Stays near the end, because a modal can be open for a long time and whatever follows has to
  // wait for it.
  await whenModalsClose();
  features.rateApp.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
}
