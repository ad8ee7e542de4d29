/** Tells that a member has opened a page. Analytics load with the first such page, not with the stores. */
export async function reportPageLoad(screenName: string, page: string) {
  const {QNAnalyticsController} = await import('@/core/QNAnalyticsController');
  QNAnalyticsController.startScreen(screenName);
  QNAnalyticsController.newTrackWithProperties('load', page.replaceAll('_', ' '), {page});
}
