import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {readAmount} from '@/core/common/readAmount';
import {isOutdated} from '@/core/isOutdated';
import {isUnanswered} from '@/core/isUnanswered';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {durationText} from './duration';
import {TrackTimeService} from './TrackTimeService';
import {unansweredEntry} from './unansweredEntry';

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

/** Whether an entry may have been saved although saving it has failed. */
export const isMaybeSaved = (failure: unknown) => isUnanswered(failure) || isOutdated(failure);

/** Until its answer comes, and when none does, the device remembers that the entry was sent. */
async function send({duration, hourlyRate, eventId, ...entry}: TimeEntry) {
  const earlier = unansweredEntry.get();
  unansweredEntry.set(entry.description);
  try {
    const saved = await TrackTimeService.timeTrack(CompanyController.getConnectedCompanyId() ?? '', {
      billable: entry.isBillable,
      completed_on: entry.dateCompleted.toISOString(),
      description: entry.description,
      hours: (duration / 60).toFixed(2),
      invoiced_at: null,
      project_id: eventId ?? null,
      rate: (readAmount(hourlyRate) ?? 0).toFixed(2),
    });
    unansweredEntry.set();
    return saved;
  } catch (failure) {
    if (!isMaybeSaved(failure)) unansweredEntry.set(earlier);
    throw failure;
  }
}

/** Keeps worked time with the business. Rejects as the request does. */
export async function saveTrackTime(entry: TimeEntry) {
  const saved = await send(entry);
  const {duration, hourlyRate, eventId, eventName, isBillable} = entry;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'time_tracked', {
    page: 'timer_sheet',
    rate: hourlyRate ? 'filled' : 'not filled',
    project: eventId ? 'connected' : 'not connected',
    billable: isBillable ? 'checked' : 'unchecked',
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
