/*
 * Asks the web page to duplicate a page, unless the page holds a block that a file may have only
 * once; then an error names the block and nothing is sent.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EntityUINames} from '@/constants/EntityUINames';
import {showError} from '../../Messages/showError';
import type {PageFlag} from '../getPageByActionType';

/**
 * The first match wins: a page with both an invoice and a scheduler is refused because of the
 * invoice.
 */
const ONLY_ONE: readonly (readonly [flag: PageFlag, name: string, rule: string])[] = [
  ['isInvoiceContainerBlock', 'an Invoice', 'Invoice & Pay block'],
  ['isPayContainerBlock', 'a Payment', 'Invoice & Pay block'],
  ['isScheduleContainerBlock', 'a Scheduler', 'Scheduler'],
];

export function duplicatePage(page: ReportedPage) {
  const obstacle = ONLY_ONE.find(([flag]) => page[flag]);
  if (!obstacle) return injectJavaScript(FlowBuilderCommands.duplicatePage(page.page_id));
  const [, name, rule] = obstacle;
  showError({
    title: `Sorry, can’t duplicate a page with ${name}`,
    text: `Each ${EntityUINames.FILE_SINGLE} can only have one ${rule}.`,
  });
}
