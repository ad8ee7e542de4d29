import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {addQueryParams} from '@/core/addQueryParams';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {IS_ANDROID} from '@/platform/device';
import {openInAppBrowser} from '@/platform/inAppBrowser';

export const ContentLinkOpener = {
  /** `params` are added to the URL, so that the blog can count where its readers come from. */
  async open(url: string, params: {medium: string; campaign: string}) {
    if (!/^https?:\/\//i.test(url)) return Log.log('No address of an article: ', url);
    const origin = {...params, source: IS_ANDROID ? 'android_app' : 'ios_app'};
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'open_content_link', {...origin, url});
    await openInAppBrowser(addQueryParams(origin, false, url), {isArticle: true});
  },
};
