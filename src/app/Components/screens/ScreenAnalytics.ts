/** If the object is empty, the screen sends nothing. */
export interface ScreenAnalytics {
  /** A value of `ANALYTICS_EVENT_NAMES`. */
  mainEvent?: string;
  eventName?: string;
  pageName?: string;
  props?: object;
}
