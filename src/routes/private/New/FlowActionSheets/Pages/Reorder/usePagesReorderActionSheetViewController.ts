/*
 * Supplies the reorder screen with sorted pages and decides what happens to a dropped one. A drop
 * is turned into a new order number and checked against the rules. It is then applied, refused
 * with a message, or applied only after the member confirms. No path except apply changes a page.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showError} from '../../Messages/showError';
import {trackAction} from '../../track';
import {changePage} from '../changePage';
import {getPageByActionType} from '../getPageByActionType';
import {schedulerProperties} from '../schedulerProperties';
import {moveMessages} from './moveMessages';
import {getPageOrder, moveProblem} from './pageMoves';

/** Each move is sent to the web page at once, and stays visible unless the web page rejects it. */
export function usePagesReorderActionSheetViewController(flowId: string) {
  const reported = SmartFileBuilderBridge.getSmartFileBuilderData(flowId).pages;
  // Pending changes are laid over the reported pages before sorting, so a moved page stays in its
  // new place while the web page has yet to report it. map returns a new array, so the sort leaves
  // the reported one alone.
  const pages = reported.map(withPendingChanges).sort((one, other) => one.order - other.order);

  const onDragEnd = (from: number, to: number) => {
    const moved = pages[from];
    // The page is removed before it is inserted, because the target index refers to the list
    // without it: moving 0 to 2 in A, B, C gives B, C, A.
    const arranged = pages.filter(page => page !== moved);
    arranged.splice(to, 0, moved);
    const order = getPageOrder(arranged, to);
    const apply = () => changePage(moved, {order});
    // Must come after the rearranging and use the new number, since the moved page itself still
    // has the old one.
    const problem = moveProblem(arranged, moved, order);
    if (!problem) return apply();
    // Without a confirm text there is no choice to offer: the message is shown, apply isn't called
    // and the order stays as it was.
    if (!moveMessages[problem].confirmButtonText) return showError(moveMessages[problem]);
    askToMove(problem, getPageByActionType(pages, 'isScheduleContainerBlock'), apply);
  };

  return {pages, onDragEnd};
}

/**
 * Asks before a move that has consequences. The move is passed in as apply, so it runs on
 * confirmation and not before.
 */
function askToMove(problem: keyof typeof moveMessages, scheduler: ReportedPage | undefined, apply: () => void) {
  // Stays undefined when the file has no scheduler page, for example when only a contract and
  // services are involved.
  const properties = scheduler && schedulerProperties(scheduler);
  const isOfScheduler = problem === 'SchedulerAfterPaymentPage';
  if (isOfScheduler) {
    QNAnalyticsController.newTrackWithProperties(
      ANALYTICS_EVENT_NAMES._LOAD,
      'confirm_reorder_scheduler_page_action_sheet',
      {page: 'Builder', ...properties},
    );
  }
  void ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.ConfirmDeclineScreen},
    {
      ...moveMessages[problem],
      confirmButtonColor: Colors._QUILLNEST_RED,
      onConfirm() {
        if (isOfScheduler) trackAction('confirm_reorder_scheduler_page', properties);
        apply();
      },
      onDecline() {
        if (scheduler) trackAction('discard_reorder_scheduler_page', properties);
      },
    },
  );
}
