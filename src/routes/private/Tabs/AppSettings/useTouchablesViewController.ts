/*
 * Supplies the handlers and flags of the settings touchables, grouped so that each group can be
 * spread into its own element. Taps are passed on to shared controllers and navigation helpers,
 * and nothing is kept here between renders.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ShowReferralSource} from '@/constants/ShowReferralSource';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {openCompanyBrandScreen} from '@/controllers/Company/openCompanyBrandScreen';
import {rateTheApp} from '@/controllers/Settings/rateTheApp';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {openReferralPage} from '@/navigation/openReferralPage';
import {IS_IPHONE} from '@/platform/device';

const hasReferralLink = () => {
  // Both a commission amount and a share link are needed. A missing member, an amount of 0 or a
  // missing link gives false.
  const member = UserController.getConnectedUserEnt();
  return !!member?.commissionAmount && !!member.shareLink;
};

/**
 * The share flag is worked out during the call, so a link that arrives later shows up at the next
 * render.
 */
export const useTouchablesViewController = () => ({
  brandingProps: {
    onBrandElementPress() {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_brand', {page: 'settings'});
      void openCompanyBrandScreen();
    },
  },
  referralProps: {
    onReferralPressed: () => void openReferralPage(ShowReferralSource.SETTINGS),
  },
  shareProps: {
    shouldShowShare: !IS_IPHONE && hasReferralLink(),
    onSharePress() {
      DeepLinkingController.actionOnDeepLink({goReferral: true, source: 'profile_settings'});
    },
  },
  rateProps: {onRateAppPress: rateTheApp},
});
