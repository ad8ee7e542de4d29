/**
 * Wraps analytics records so that each names its page, with one ready-made function per page.
 */
export interface AnalyticsRecord {
  eventType?: string;
  event?: string;
  innerProps?: Record<string, unknown>;
}

/**
 * Returns a copy and leaves the given record as it was. `page` comes last, so it replaces a page
 * already in `innerProps`. Without a record, the result holds just the page.
 */
const on =
  (page: string) =>
  <Given extends AnalyticsRecord>(record?: Given) =>
    ({...record, innerProps: {...record?.innerProps, page}}) as Given & {innerProps: {page: string}};

/** Functions that add to an analytics record the page on which the event happened. */
export const AnalyticsPageProps = {
  activityFeed: on('activity_feed'),
  filesTab: on('files_tab'),
  flowFeedItem: on('flow_feed_item'),
  flowPage: on('flow'),
  notifications: on('notifications'),
  notificationsCenter: on('notifications_center'),
  notificationsTab: on('notifications_tab'),
  pipeline: on('pipeline'),
  push: on('push'),
  rateMe: on('rate_me'),
  rateMeAlert: on('rate_me_alert'),
  renameFlow: on('rename_flow'),
  saveFlowAsTemplate: on('save_flow_as_template'),
  shareTab: on('share_tab'),
  tools: on('tools'),
  topNav: on('top_nav'),
};
