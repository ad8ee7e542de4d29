/*
 * Publishes the smart file that flow_id names, once access to it is granted, then notes this under
 * the caller's name.
 */
import {ownSmartFileFor} from '../endpoints/smartFiles';
import type {Call} from '../http/endpoints';
import {noteFlowActivity} from '../records/flowActivity';
import {publish} from '../records/publishing';

export function publishFlow(call: Call) {
  const {records, caller, input} = call;
  const file = ownSmartFileFor(call, input.text('flow_id'));
  publish(records, file);
  noteFlowActivity(records, file, caller, 'flow_published');
  return {};
}
