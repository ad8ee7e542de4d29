import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {rootStore} from '@/stores/rootStore';
import {updateFlowStore} from './lookup';

/** The file no longer waits for its time. */
export function forgetSchedule(id: string) {
  if (rootStore.flowStore.getFlowById(id)) updateFlowStore({id, scheduledToBeSent: null});
  NonRealmFlowsManager.instance.getById(id)?.cancelScheduleSend();
}
