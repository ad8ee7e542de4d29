/*
 * Reports to analytics which page of a project is shown. The page's view picks an event name and
 * its properties from a table, and both are sent as one load event.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {ConnectionController} from '@/core/ConnectionController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

const {_FEED, _FILES, _DETAILS} = SHOW_WORKSPACE.OPENED_ON;

/** The pages of a project, in their order. */
export const PROJECT_VIEWS: readonly string[] = [_FEED, _FILES, _DETAILS];

interface ShownPage {
  view: string;
  workspaceId: string;
  isInquiry: boolean;
}

export function trackProjectPage({view, workspaceId, isInquiry}: ShownPage) {
  const offline = !ConnectionController.isConnected();
  // The table is built anew at each call, because its entries depend on the connection and on
  // whether the project is an inquiry.
  const events: Record<string, [action: string, properties: Record<string, unknown>] | undefined> = {
    [_FEED]: [
      'feed_view',
      {page: ANALYTICS_PAGES.FEED, source: 'pipeline', workspace_id: workspaceId, 'offline?': offline},
    ],
    [_FILES]: ['ws_files', {page: ANALYTICS_PAGES.WORKSPACE_FILES}],
    [_DETAILS]: [
      isInquiry ? 'view_inquiry_view' : 'view_event_view',
      {page: ANALYTICS_PAGES.EVENT_DETAILS, 'offline?': offline},
    ],
  };
  // A view without an entry gives undefined here, and then nothing is tracked.
  const event = events[view];
  if (event) QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, ...event);
}
