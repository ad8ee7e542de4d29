import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import type {Changes} from '@/bridge/pendingChanges';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';

/** Changes fields of a page: `changePage(page, {title: 'Welcome'})`. The new list of pages is the answer. */
export function changePage(page: ReportedPage, changes: Changes) {
  sendChange(page, changes, FlowBuilderCommands.updatePageServer);
  injectJavaScript(FlowBuilderCommands.getPages());
}
