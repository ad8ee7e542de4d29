/*
 * Records in analytics from which page a lead form is shared, then opens the share menu for its
 * link.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {LeadForm} from '@/stores/LeadFormsStore';

export function openShareMenu({flow_url}: LeadForm, page: string) {
  // Tracked before the menu opens, so a share that the member then cancels counts as well.
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'lead_form_share', {page});
  return ShareController.shareLeadForm(flow_url ?? '');
}
