import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {readAmount} from '@/core/common/readAmount';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {durationText} from './duration';
import {TrackTimeService} from './TrackTimeService';

export interface TimeEntry {
  description: string;
  /** In minutes. */
  duration: number;
  dateCompleted: Date;
  isBillable: boolean;
  /** As it was typed. */
  hourlyRate: string;
  eventId?: string | null;
  eventName?: string | null;
}

/** Keeps worked time with the business. Rejects as the request does. */
export async function saveTrackTime({duration, hourlyRate, eventId, eventName, ...entry}: TimeEntry) {
  const saved = await TrackTimeService.timeTrack(CompanyController.getConnectedCompanyId() ?? '', {
    billable: entry.isBillable,
    completed_on: entry.dateCompleted.toISOString(),
    description: entry.description,
    hours: (duration / 60).toFixed(2),
    invoiced_at: null,
    project_id: eventId ?? null,
    rate: (readAmount(hourlyRate) ?? 0).toFixed(2),
  });
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'time_tracked', {
    page: 'timer_sheet',
    rate: hourlyRate ? 'filled' : 'not filled',
    project: eventId ? 'connected' : 'not connected',
    billable: entry.isBillable ? 'checked' : 'unchecked',
  });
  const project = eventName ? ` to project ${eventName}` : '';
  new InAppNotification()
    .text(`${durationText(duration)} hours logged successfully${project}!`)
    .success()
    .thickBarIOS()
    .duration(3.5)
    .show();
  return saved;
}
