import {ViewState} from '@/constants/ViewState';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';

const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

/** The builder has its page back from the contract. The member may have signed it, as the last one. */
export function endContract(flowId: string | null) {
  if (!flowId || !get(flowId).isContractPing) return;
  set(flowId, {viewState: ViewState.Idle, isContractPing: false});
  void refreshFlow({flowId});
}
