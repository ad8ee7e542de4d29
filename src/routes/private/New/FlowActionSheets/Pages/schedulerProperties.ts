/*
 * Describes a scheduler page for analytics: the status of its session and whether payment is
 * required.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';

export const schedulerProperties = (page: ReportedPage) => ({
  session_status: SmartFilesUtil.getSchedulerSessionStatus(page),
  toggle_on: page.isSchedulePageIsRequireToPay ? 'payment_required' : 'not_payment_related',
});
