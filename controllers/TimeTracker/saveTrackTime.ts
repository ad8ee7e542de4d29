/*
 * Sends a tracked time entry to the server and tells the member and the analytics about the
 * result. `saveTrackTime` waits for `send` first, so an entry that fails is neither counted nor
 * announced, and the failure goes on to the caller. During the request `pendingEntry` holds the
 * entry's description, and it keeps it afterwards if the outcome is uncertain.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {parseAmount} from '@/core/common/parseAmount';
import {isSessionChanged} from '@/core/isSessionChanged';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {durationText} from './duration';
import {pendingEntry} from './pendingEntry';
import {TrackTimeService} from './TrackTimeService';

export interface TimeEntry {
  description: string;
  /** In minutes. */
  duration: number;
  dateCompleted: Date;
  isBillable: boolean;
  /** The text that the member has typed. */
  hourlyRate: string;
  eventId?: string | null;
  eventName?: string | null;
}

/** Whether the entry may have been saved although the request has failed. */
export const isMaybeSaved = (failure: unknown) => mayHaveSucceeded(failure) || isSessionChanged(failure);

/** Sends the entry. The device remembers it until the response arrives, and also if the response is lost. */
async function send({duration, hourlyRate, eventId, ...entry}: TimeEntry) {
  const earlier = pendingEntry.get();
  pendingEntry.set(entry.description);
  try {
    // The server gets hours and money as text with two decimals: 90 minutes become "1.50" and 50
    // minutes become "0.83". If `parseAmount` finds no amount in the typed rate, "0.00" is sent.
    const saved = await TrackTimeService.timeTrack(CompanyController.getConnectedCompanyId() ?? '', {
      billable: entry.isBillable,
      completed_on: entry.dateCompleted.toISOString(),
      description: entry.description,
      hours: (duration / 60).toFixed(2),
      invoiced_at: null,
      project_id: eventId ?? null,
      rate: (parseAmount(hourlyRate) ?? 0).toFixed(2),
    });
    pendingEntry.set();
    return saved;
  } catch (failure) {
    // After a definite failure, the earlier description comes back, so a mark left by a previous
    // uncertain attempt isn't lost. Otherwise the new one stays.
    if (!isMaybeSaved(failure)) pendingEntry.set(earlier);
    throw failure;
  }
}

export async function saveTrackTime(entry: TimeEntry) {
  const saved = await send(entry);
  const {duration, hourlyRate, eventId, eventName, isBillable} = entry;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'time_tracked', {
    page: 'timer_sheet',
    rate: hourlyRate ? 'filled' : 'not filled',
    project: eventId ? 'connected' : 'not connected',
    billable: isBillable ? 'checked' : 'unchecked',
  });
  // The space belongs to this part, so that without a project the text ends in "logged
  // successfully!".
  const project = eventName ? ` to project ${eventName}` : '';
  new InAppNotification()
    .text(`${durationText(duration)} hours logged successfully${project}!`)
    .success()
    .thickBarIOS()
    .duration(3.5)
    .show();
  return saved;
}
