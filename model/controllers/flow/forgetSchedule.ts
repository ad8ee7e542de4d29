/*
 * Clears the planned sending in both the store and the entity, because lookups can read either.
 */
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {rootStore} from '@/stores/rootStore';
import {updateFlowStore} from './lookup';

export function forgetSchedule(id: string) {
  // Updates only a file that the store already has.
  if (rootStore.flowStore.getFlowById(id)) updateFlowStore({id, scheduledToBeSent: null});
  NonRealmFlowsManager.instance.getById(id)?.cancelScheduleSend();
}
