import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {rootStore} from '@/stores/rootStore';
import {updateFlowStore} from './lookup';

/** Removes the time at which the file was scheduled to be sent. */
export function forgetSchedule(id: string) {
  if (rootStore.flowStore.getFlowById(id)) updateFlowStore({id, scheduledToBeSent: null});
  NonRealmFlowsManager.instance.getById(id)?.cancelScheduleSend();
}
