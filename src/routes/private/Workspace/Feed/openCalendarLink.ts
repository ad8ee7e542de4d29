/*
 * Reports a tap on a meeting in the feed to analytics, then shows that meeting in the calendar
 * without waiting for the result.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** `type` says what happened to the meeting. */
export function openCalendarLink(meeting: object, type?: string) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'feed_item', {
    page: ANALYTICS_PAGES.FEED,
    type,
  });
  void CalendarViewController.showMeeting(meeting, {source: 'project_details'});
}
