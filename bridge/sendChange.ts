import {FlowBuilderCommands} from './FlowBuilderCommands';
import {addPendingChange, type Changes, type PageRecord, withPendingChanges} from './pendingChanges';
import type {WebViewAction} from './WebViewActionGenerators';
import {injectJavaScript} from './WebViewController';

/**
 * Changes fields of a record and sends the whole record, as the page expects: `sendChange(block, {'styles.opacity':
 * 40})`. `record` is the version that the page reported last. The new version also contains earlier changes that the
 * page hasn't confirmed yet, and is returned. The command also gets the paths of the fields that change now.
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
