import {EVENT} from '@/constants/AppConstants/EVENT';
import {EntityUINames} from '@/constants/EntityUINames';
import {AppEventBus} from '@/core/AppEventBus';
import {createOnce} from '@/core/createOnce';
import {createPendingTask} from '@/core/createPendingTask';
import {enqueue} from '@/core/enqueue';
import {acceptDeleted} from '@/core/isDeleted';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {mergeRecords} from '@/core/mergeRecords';
import {errorDetails} from '@/core/RequestError';
import {Uuid} from '@/core/Uuid';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {FlowService} from '@/model/services/FlowService';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import type {FlowRecord} from '@/stores/FlowStore';
import {rootStore} from '@/stores/rootStore';
import {fetchAllMyFlowTemplates} from '../company/lists';
import {notifyFailure} from '../notifyFailure';
import {flowRequests, loadFlow, refreshFlow} from './fetching';
import {generateFlowEnt, getFlowWithId, softDeleteFlowFromStore, updateFlowStore} from './lookup';

type Named = {id: string; title: string};

const {SMART_FILE_SINGLE, FILE_SINGLE} = EntityUINames;
const BOOKED = 'Cannot delete a booked smart file';

export const refreshOpenProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);

/** If the response is lost, loads the file again, and `hasHappened` says whether the server has made the change. */
async function changeFlow(
  flowId: string,
  change: () => Promise<RawRecord>,
  hasHappened?: () => boolean,
): Promise<FlowRecord> {
  try {
    return generateFlowEnt(await change());
  } catch (failure) {
    if (!hasHappened || !mayHaveSucceeded(failure)) throw failure;
    const file = await loadFlow({flowId});
    if (!hasHappened()) throw failure;
    return file;
  } finally {
    flowRequests.invalidate();
  }
}

/** Never rejects. */
export async function rename({id, title}: Named, onRenamed?: () => unknown): Promise<void> {
  notices.ongoing(`Renaming ${SMART_FILE_SINGLE}...`);
  try {
    const isRenamed = () => getFlowWithId(id)?.title === title.trim();
    updateFlowStore({...(await changeFlow(id, () => FlowService.rename({id, title}), isRenamed)), invalid: false});
  } catch (error) {
    return void notifyFailure(error, `Failed renaming ${SMART_FILE_SINGLE}`, () => rename({id, title}, onRenamed));
  }
  notices.success(`Renamed to ${title}`);
  onRenamed?.();
}

/** `attempt` is the same for an attempt and its retries, so that only one template is created. */
async function createTemplateOnce({id, title}: Named, attempt: string) {
  const {flowTemplatesStore} = rootStore;
  // The existing templates must be loaded. Otherwise, the app can't tell which template is the new one.
  if (flowTemplatesStore.isLoading) await fetchAllMyFlowTemplates();

  return createOnce<RawRecord>({
    name: `template ${attempt}`, // without the file's id, because a changed file can become another template
    place: `templates ${title}`,
    create: () => FlowService.createTemplate({id, title}),
    knownIds: () => flowTemplatesStore.allMyTemplates.map(({_id}) => String(_id)),
    async find(known) {
      const templates = await fetchAllMyFlowTemplates();
      return templates.find(template => template.title === title && !known.has(String(template._id)));
    },
  });
}

/** Never rejects. */
export async function createTemplate({id, title}: Named, attempt = Uuid.generateJobId()): Promise<void> {
  notices.ongoing(`Creating a template from ${FILE_SINGLE}...`);
  try {
    await createTemplateOnce({id, title}, attempt);
  } catch (error) {
    return void notifyFailure(error, 'Failed creating a template', () => createTemplate({id, title}, attempt));
  }
  notices.success(`${title} saved as a template`);
}

export async function publishFlow({flowId}: {flowId: string}) {
  await createPendingTask('publish_flow', {flow_id: flowId});
  const record = await refreshFlow({flowId});
  void refreshOpenProject();
  return record;
}

/** If that fails, shows an alert and doesn't reject. */
export async function deleteFlow({id}: {id: string}, onDeleted?: () => unknown) {
  try {
    await FlowService.delete({id}).catch(acceptDeleted);
  } catch (error) {
    if (errorDetails(error).message === BOOKED) {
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

/**
 * Changes some settings, such as {autoExpiration: {...}}. Settings that are missing in the response stay as they are.
 * Requests for the same file run one after another, so that the member's last choice is the one that stays.
 */
export async function updateFlowConfiguration(flowId: string, configuration: object, hasHappened?: () => boolean) {
  const change = () => FlowService.updateFlowConfiguration({flowId, configuration});
  const response = await enqueue(flowId, () => changeFlow(flowId, change, hasHappened));
  updateFlowStore(
    mergeRecords({...rootStore.flowStore.getFlowById(flowId)}, {...response, id: flowId, invalid: false}),
  );
  return true;
}
