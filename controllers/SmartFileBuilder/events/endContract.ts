import {ViewState} from '@/constants/ViewState';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';

const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

/** The file is loaded again, because the member may have given the last signature. */
export function endContract(flowId: string | null) {
  if (!flowId || !get(flowId).isContractPing) return;
  set(flowId, {viewState: ViewState.Idle, isContractPing: false});
  void refreshFlow({flowId});
}
