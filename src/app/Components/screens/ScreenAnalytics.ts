/** What a screen reports when it opens. Without keys it reports nothing. */
export interface ScreenAnalytics {
  /** Of `ANALYTICS_EVENT_NAMES`. */
  mainEvent?: string;
  eventName?: string;
  pageName?: string;
  props?: object;
}
