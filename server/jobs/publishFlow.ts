/*
 * Finds the smart file for `flow_id` with `ownSmartFileFor` and passes it to `publishChanges` with
 * the caller.
 */
import {ownSmartFileFor} from '../endpoints/smartFiles';
import type {Call} from '../http/endpoints';
import {publishChanges} from '../records/publishing';

export function publishFlow(call: Call) {
  const {records, caller, input} = call;
  publishChanges(records, ownSmartFileFor(call, input.text('flow_id')), caller);
  return {};
}
