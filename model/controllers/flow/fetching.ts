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

/** Renewed when the server has confirmed a change: an answer that was on its way may still show the file as it was. */
export const flowAnswers = new LatestRequest();

export async function getFlow(flowId: string, extended = false, active = false): Promise<FlowRecord> {
  const isCurrent = flowAnswers.ask();
  const raw = await FlowService.getFlow({flowId, extended, active});
  return isCurrent() ? generateAndStoreFlowEnt(raw) : getFlow(flowId, extended, active);
}

/** Rejects when the file did not load. Only when the server has none is it taken for deleted. */
export async function loadFlow({flowId, extended, active}: FlowRequest) {
  try {
    return await getFlow(flowId, extended, active);
  } catch (error) {
    Log.log('loadFlow', error);
    if (isDeleted(error)) softDeleteFlowFromStore(flowId);
    throw error;
  }
}

/** Null when the file did not load. */
export const refreshFlow = (request: FlowRequest) => loadFlow(request).catch(() => null);

/** A file to be opened; its project loads meanwhile. */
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
    getWorkspace(workspaceId).catch(() => {}); // it has logged its failure
  }
  return record;
}

/** The texts that a contract can take over from project and client. */
export async function fetchSmartFields(id: string) {
  const fields = await FlowService.getSmartFields({id});
  const smartFields = fields.map(field =>
    KeyValueString.createEntity({key: `${field.category}_${field.label}`, value: field}),
  );
  updateFlowStore({id, smartFields});
  return fields;
}
