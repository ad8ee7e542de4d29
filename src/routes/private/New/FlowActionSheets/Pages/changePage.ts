import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import type {Changes} from '@/bridge/pendingChanges';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';

/**
 * Changes fields of a page: `changePage(page, {title: 'Welcome'})`. The web page then reports the new list of pages.
 */
export function changePage(page: ReportedPage, changes: Changes) {
  sendChange(page, changes, FlowBuilderCommands.updatePageServer);
  injectJavaScript(FlowBuilderCommands.getPages());
}
