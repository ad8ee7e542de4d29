import {useState} from 'react';
import type {ReportedPage} from '@/bridge/PageReports';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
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

/** The pages as they are arranged here. Each move goes to the hosted page at once. */
export function usePagesReorderActionSheetViewController(pages: readonly ReportedPage[]) {
  const [pagesLocal, setPagesLocal] = useState(pages);

  const onDragEnd = (from: number, to: number) => {
    const moved = pagesLocal[from];
    const arranged = pagesLocal.filter(page => page !== moved);
    arranged.splice(to, 0, moved);
    const order = getPageOrder(arranged, to);
    const apply = () => {
      changePage(moved, {order});
      const renumbered = arranged.map(page => (page === moved ? {...moved, order} : page));
      setPagesLocal(renumbered.sort((a, b) => a.order - b.order));
    };
    const problem = moveProblem(arranged, moved, order);
    if (!problem) return apply();
    if (!moveMessages[problem].confirmButtonText) return showError(moveMessages[problem]);
    askToMove(problem, getPageByActionType(pagesLocal, 'isScheduleContainerBlock'), apply);
  };

  return {pagesLocal, onDragEnd};
}

function askToMove(problem: keyof typeof moveMessages, scheduler: ReportedPage | undefined, apply: () => void) {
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
