/*
 * Creates a project behind a loading view, stores the record in the model and then tells the rest
 * of the app about it. Only a failure to create or keep the project leads to the error notice,
 * whose retry runs the same steps with the same fields. Follow-up work runs separately, so the
 * caller gets the id without waiting for it.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {AppEventBus} from '@/core/AppEventBus';
import {tryAndLog} from '@/core/tryAndLog';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {keepNewProject} from '@/model/controllers/workspace/createProject';
import {createProjectOnce, notifyProjectFailure} from '@/model/controllers/workspace/createProjectOnce';
import {type NewProject, newProjectFields} from '@/model/controllers/workspace/newProjectFields';
import {EventService} from '@/model/services/EventService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {whenModalsClose} from '@/navigation/whenModalsClose';

/** Called if the project was created only after the member tapped RETRY. */
type OnRetried = (workspaceId: string) => void;

/** Creates a project without a client. Resolves with its id, or with undefined if this fails. */
export const createEvent = (event: NewProject, onRetried?: OnRetried) => create(newProjectFields(event), onRetried);

async function create(fields: ReturnType<typeof newProjectFields>, onRetried?: OnRetried): Promise<string | undefined> {
  LoadingViewController.showLoading({title: 'Creating a new project', layout: 'B'});
  try {
    const record = await createProjectOnce(fields, EventService.createEvent);
    await keepNewProject(record);
    // A failed load is only logged: the project already exists, and reaching the catch block would
    // offer to create it again.
    await tryAndLog('Loading the new project', () => WorkspaceController.getWorkspace(record._id));
    // Not awaited, because it waits for modals to close and would keep the loading view up until
    // then.
    void announce();
    return record._id;
  } catch (error) {
    // By the time of a retry the first promise has resolved with undefined, so `onRetried` is the
    // one way to hand over the new id. A retry that fails shows its own notice with the same
    // callback.
    notifyProjectFailure(error, async () => {
      const workspaceId = await create(fields, onRetried);
      if (workspaceId) onRetried?.(workspaceId);
    });
    return undefined;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

async function announce() {
  await tryAndLog('The stages after a new project', PipelineStagesController.updatePipelineStages);
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED, {goTo: 0});
  await whenModalsClose();
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
}
