import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {tellFailure} from '@/model/controllers/tellFailure';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {createProjectOnce} from '@/model/controllers/workspace/createProjectOnce';
import {type NewProject, newProjectFields} from '@/model/controllers/workspace/newProjectFields';
import {EventService} from '@/model/services/EventService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {whenModalsClose} from '@/navigation/whenModalsClose';

/** Hears of a project that came about only after the member tapped RETRY. */
type OnRetried = (workspaceId: string) => void;

/** Creates a project without a client. Resolves with its id, and with nothing when there is no project. */
export function createEvent(event: NewProject, onRetried?: OnRetried) {
  const fields = newProjectFields(event);
  let workspaceId: string | undefined;

  // A second run goes on where the first one failed: a project that stands is only loaded.
  const run = async (): Promise<string | undefined> => {
    LoadingViewController.showLoading({title: 'Creating a new project', layout: 'B'});
    try {
      workspaceId ??= (await createProjectOnce(fields, EventService.createEvent))._id;
      await WorkspaceController.getWorkspace(workspaceId);
    } catch (error) {
      tellFailure(error, 'Failed creating project', async () => {
        const id = await run();
        if (id) onRetried?.(id);
      });
      return undefined;
    } finally {
      LoadingViewController.dismissLoading();
    }
    void announce();
    return workspaceId;
  };
  return run();
}

async function announce() {
  await attempt('The stages after a new project', PipelineStagesController.updatePipelineStages);
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED, {goTo: 0});
  await whenModalsClose();
  await RateAppController.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
}
