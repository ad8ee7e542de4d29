/*
 * Handles the page's answer about cancelling a scheduled send, after closing the loading overlay
 * in every case. With 'error', the schedule stays in the stored file and the file is loaded again.
 * Any other status removes the schedule and has the workspace refreshed, and 'edit' then also
 * opens the file for editing.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {forgetSchedule} from '@/model/controllers/flow/forgetSchedule';
import {getFlowWithId} from '@/model/controllers/flow/lookup';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {notices} from '@/navigation/notices';
import type {BuilderEvents} from '../BuilderEvent';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';

/** The page has tried to cancel the scheduled sending of the file. */
export const ScheduleSend: BuilderEvents = {
  [WEBVIEW_API.FLOW.INBOUND.SCHEDULE_SEND._FINISHED_SEND]({status}, {flowId}) {
    LoadingViewController.dismissLoading();
    if (status === 'error') {
      Log.log('Cancel schedule send has encountered an error');
      const title = getFlowWithId(flowId ?? '')?.title ?? '';
      void notices.error(`Failed removing scheduled send of ${title} File`);
      if (flowId) void refreshFlow({flowId}); // it may have been sent in the meantime
      return;
    }
    // The stored file changes at once, without waiting for a reload, so the refresh below already
    // finds it without a schedule.
    if (flowId) forgetSchedule(flowId);
    void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
    if (status !== 'edit') return;
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {isForceEdit: true, viewState: ViewState.BottomView});
  },
};
