import {noteMade} from '@/core/createOnce';
import {isDeleted} from '@/core/isDeleted';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {KeyValueString} from '@/model/entities/KeyValueString';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {type FlowRequest, FlowService} from '@/model/services/FlowService';
import type {FlowRecord} from '@/stores/FlowStore';
import {getWorkspace} from '../workspace/fetching';
import {generateAndStoreFlowEnt, softDeleteFlowFromStore, updateFlowStore} from './lookup';

/** Renewed after a change, because responses to earlier requests may still have the old state of the file. */
export const flowRequests = new LatestRequest();

export async function getFlow(flowId: string, extended = false, active = false): Promise<FlowRecord> {
  const isCurrent = flowRequests.start();
  const raw = await FlowService.getFlow({flowId, extended, active});
  return isCurrent() ? generateAndStoreFlowEnt(raw) : getFlow(flowId, extended, active);
}

/** The file is only marked as deleted if the server says that it doesn't exist. */
export async function loadFlow({flowId, extended, active}: FlowRequest) {
  try {
    return await getFlow(flowId, extended, active);
  } catch (error) {
    Log.log('loadFlow', error);
    if (isDeleted(error)) softDeleteFlowFromStore(flowId);
    throw error;
  }
}

/** Like `loadFlow`, but resolves with null if the file can't be loaded. */
export const refreshFlow = (request: FlowRequest) => loadFlow(request).catch(() => null);

/** Loads the project at the same time, without waiting for it. */
export async function getEntity(flowId: string, active = false) {
  const record = await refreshFlow({flowId, active});
  if (!record) {
    const message = `The smart file ${flowId} did not load`;
    Log.log(message);
    throw new Error(message);
  }
  noteMade(flowId);
  const workspaceId = record.workspaceId as string | undefined;
  if (workspaceId && !NonRealmWorkspaceManager.instance.getById(workspaceId)) {
    getWorkspace(workspaceId).catch(() => {}); // `getWorkspace` has logged the error
  }
  return record;
}

/** The details of the project and the client that a contract can contain. */
export async function fetchSmartFields(id: string) {
  const fields = await FlowService.getSmartFields({id});
  const smartFields = fields.map(field =>
    KeyValueString.createEntity({key: `${field.category}_${field.label}`, value: field}),
  );
  updateFlowStore({id, smartFields});
  return fields;
}
