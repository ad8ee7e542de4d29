/*
 * Builds an invitation with the member's referral link, hands it to the system's share dialog and
 * tracks how that ended. The link data comes in ready to use, and the text is written anew for
 * each share, because it names the current weekday. After a confirmed share, a thank-you overlay
 * opens on top of the calling page.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import type {ShowReferralSource} from '@/constants/ShowReferralSource';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {shareText} from '@/platform/share';
import type {ReferralLinkData} from './fetchCampaign';

/**
 * `properties` come last, so they would replace `page` or `source` if they used the same keys.
 */
export const trackReferral = (kind: string, action: string, source: ShowReferralSource, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, action, {page: ANALYTICS_PAGES._REFERRAL, source, ...properties});

/**
 * Signs with the first name, or else with the first word of the full name: "Ann Lee" gives "Ann".
 */
function referralEmail({name, firstName, discountAmountText, shortUrl}: ReferralLinkData, today: Date) {
  const body = [
    `Hey, hope your ${formatWithPattern(today, 'dddd')} is going well. I’ve been using Quillnest to help book clients more efficiently and stay organized and thought you might like it too.`,
    `💰Get Quillnest for ${discountAmountText} for one year with my referral link:\n${shortUrl}?referral_platform=app_referral`,
    `Thanks,\n${firstName || name.split(' ')[0]}`,
  ];
  return {subject: `${name} sent you a special invitation to join Quillnest`, body: body.join('\n\n')};
}

export const ReferralActions = {
  /** Shows no error message after a failure: the member is still on the page and can try again. */
  async shareReferralLink(parentComponentId: string, data: ReferralLinkData, source: ShowReferralSource) {
    const {subject, body} = referralEmail(data, new Date());
    try {
      const verified = await shareText(body, {subject, dialogTitle: subject});
      // There are three outcomes: false means that the member didn't share, true that the share is
      // confirmed, and another falsy value that the result is unknown.
      if (verified === false) {
        trackReferral(ANALYTICS_EVENT_NAMES._ACTION, 'referral_user_did_not_share', source);
        return;
      }
      if (verified) {
        await ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ReferralShared}, {parentComponentId});
      }
      // An unknown result is also tracked as a success, but with `verified: false` and without the
      // overlay.
      trackReferral(ANALYTICS_EVENT_NAMES._SUCCESS, 'referral_link_shared', source, {
        message: '',
        verified: !!verified,
      });
    } catch (error) {
      trackReferral(ANALYTICS_EVENT_NAMES._ERROR, 'referral_link_share_error', source);
      Log.log('shareReferralLink error: ', error);
    }
  },
};
