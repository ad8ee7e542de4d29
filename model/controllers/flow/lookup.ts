import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {EntityDeserializer} from '@/model/entities/base/EntityDeserializer';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {StoreView} from '@/model/entities/base/StoreView';
import {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import type {FlowRecord} from '@/stores/FlowStore';
import {rootStore} from '@/stores/rootStore';

export type FlowView = StoreView<NonRealmFlow>;

/** Leaves out `sentInvoices`, so that the view uses the getter and setter of `NonRealmFlow`. */
function viewOf({sentInvoices, ...record}: FlowRecord): FlowView {
  return EntityDeserializer.deserialize(NonRealmFlow, record);
}

/** If the store doesn't have the file, returns the entity, unless `storeOnly` is set. */
export function getFlowWithId(flowId: string, storeOnly: true): FlowView | undefined;
export function getFlowWithId(flowId: string, storeOnly?: boolean): FlowView | NonRealmFlow | undefined;
export function getFlowWithId(flowId: string, storeOnly = false) {
  const record = rootStore.flowStore.getFlowById(flowId);
  if (record) return viewOf(record);
  return storeOnly ? undefined : NonRealmFlowsManager.instance.getById(flowId);
}

/** Unlike `isFlowValid`, returns false for a file that was never loaded. */
export function isFlowExist(flowId: string) {
  const flow = getFlowWithId(flowId);
  return Boolean(flow) && !flow?.invalid;
}

export const isFlowValid = (flowId: string) => !getFlowWithId(flowId)?.invalid;

export const getExistingFlowWithId = (flowId: string) => (isFlowExist(flowId) ? getFlowWithId(flowId) : null);

export const getSchedulerContainer = (flowId: string) =>
  getFlowWithId(flowId)?.variables?.find(({type}) => type === 'schedule_container_variable');

export const getScheduledSentDate = (flowId: string) => getFlowWithId(flowId)?.scheduledToBeSent;

export function updateFlowStore(record: FlowRecord) {
  rootStore.flowStore.createOrUpdate(record);
}

export const generateFlowEnt = (raw: RawRecord) => toCamelCaseKeys<FlowRecord>(raw);

/** The file is no longer marked as deleted. */
export function generateAndStoreFlowEnt(raw: RawRecord) {
  const record: FlowRecord = {...generateFlowEnt(raw), invalid: false};
  updateFlowStore(record);
  return record;
}

export function softDeleteFlowFromStore(id: string) {
  updateFlowStore({id, invalid: true});
}
