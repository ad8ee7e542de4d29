/** The analytics module loads when it is first needed, not together with the stores. */
export async function reportPageLoad(screenName: string, page: string) {
  const {QNAnalyticsController} = await import('@/core/QNAnalyticsController');
  QNAnalyticsController.startScreen(screenName);
  QNAnalyticsController.newTrackWithProperties('load', page.replaceAll('_', ' '), {page});
}
