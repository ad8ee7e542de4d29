import {FlowBuilderCommands} from './FlowBuilderCommands';
import {addPendingChange, type Changes, type PageRecord, withPendingChanges} from './pendingChanges';
import type {WebViewAction} from './WebViewActionGenerators';
import {injectJavaScript} from './WebViewController';

/**
 * Changes fields of a record and sends it whole, as the page wants it: `sendChange(block, {'styles.opacity': 40})`.
 * The record is the one that the page reported last; what was sent since then is in the new one, too, which it returns.
 * The command also gets the places that change now.
 */
export function sendChange<Reported extends PageRecord>(
  record: Reported,
  changes: Changes,
  command: (record: Reported, places: string[]) => WebViewAction = FlowBuilderCommands.updateBlock,
) {
  addPendingChange(record, changes);
  const changed = withPendingChanges(record);
  injectJavaScript(command(changed, Object.keys(changes)));
  return changed;
}
