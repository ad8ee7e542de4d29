import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {trackAction} from './track';

/** Without a question: it can be undone. */
export function deleteBlock({block_id, type}: ReportedBlock) {
  trackAction('delete block or element', {type});
  injectJavaScript(FlowBuilderCommands.deleteBlock(block_id));
}
