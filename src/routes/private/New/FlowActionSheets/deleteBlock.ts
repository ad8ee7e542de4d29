import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {trackAction} from './track';

/** Doesn't ask for confirmation, because the member can undo the deletion. */
export function deleteBlock({block_id, type}: ReportedBlock) {
  trackAction('delete block or element', {type});
  injectJavaScript(FlowBuilderCommands.deleteBlock(block_id));
}
