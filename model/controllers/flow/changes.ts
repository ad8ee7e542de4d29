import {EVENT} from '@/constants/AppConstants/EVENT';
import {EntityUINames} from '@/constants/EntityUINames';
import {AppEventBus} from '@/core/AppEventBus';
import {createPendingTask} from '@/core/createPendingTask';
import {inTurn} from '@/core/inTurn';
import {acceptDeleted} from '@/core/isDeleted';
import {mergeRecords} from '@/core/mergeRecords';
import {refusalDetails} from '@/core/RequestFailure';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {FlowService} from '@/model/services/FlowService';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import {rootStore} from '@/stores/rootStore';
import {tellFailure} from '../tellFailure';
import {flowAnswers, refreshFlow} from './fetching';
import {generateAndStoreFlowEnt, generateFlowEnt, softDeleteFlowFromStore, updateFlowStore} from './lookup';

type Named = {id: string; title: string};

const {SMART_FILE_SINGLE, FILE_SINGLE} = EntityUINames;
const BOOKED = 'Cannot delete a booked smart file';

/** Has the open project screen load its project anew. */
export const refreshOpenProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);

/** Tells how it went and never fails. */
export async function rename({id, title}: Named, onRenamed?: () => unknown): Promise<void> {
  notices.ongoing(`Renaming ${SMART_FILE_SINGLE}...`);
  try {
    generateAndStoreFlowEnt(await FlowService.rename({id, title}));
    flowAnswers.renew();
  } catch (error) {
    return void tellFailure(error, `Failed renaming ${SMART_FILE_SINGLE}`, () => rename({id, title}, onRenamed));
  }
  notices.success(`Renamed to ${title}`);
  onRenamed?.();
}

/** Tells how it went and never fails. */
export async function createTemplate({id, title}: Named): Promise<void> {
  notices.ongoing(`Creating a template from ${FILE_SINGLE}...`);
  try {
    await FlowService.createTemplate({id, title});
  } catch (error) {
    return void tellFailure(error, 'Failed creating a template', () => createTemplate({id, title}));
  }
  notices.success(`${title} saved as a template`);
}

export async function publishFlow({flowId}: {flowId: string}) {
  await createPendingTask('publish_flow', {flow_id: flowId});
  const record = await refreshFlow({flowId});
  void refreshOpenProject();
  return record;
}

/** Tells a refusal itself and never fails. */
export async function deleteFlow({id}: {id: string}, onDeleted?: () => unknown) {
  try {
    await FlowService.delete({id}).catch(acceptDeleted);
  } catch (error) {
    if (refusalDetails(error).message === BOOKED) {
      const reason = 'This file have related payments or a signed contract so they cannot be deleted.';
      showAlert('Smart file cannot be deleted', reason, [{text: 'OK'}]);
    } else {
      showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
    }
    return;
  }
  NonRealmFlowsManager.instance.deleteEntityById(id);
  softDeleteFlowFromStore(id);
  onDeleted?.();
}

/** Such as {autoExpiration: {...}}. What the answer leaves out stays, and the last choice is the one that holds. */
export async function updateFlowConfiguration(flowId: string, configuration: object) {
  const change = () => FlowService.updateFlowConfiguration({flowId, configuration});
  const answer = generateFlowEnt(await inTurn(flowId, change));
  updateFlowStore(mergeRecords({...rootStore.flowStore.getFlowById(flowId)}, {...answer, id: flowId, invalid: false}));
  flowAnswers.renew();
  return true;
}
