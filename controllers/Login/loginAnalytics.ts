/*
 * Reports finished logins and registrations to the analytics services. The general event comes
 * first, then the one that depends on `source`, the flow that the member used. Registrations also
 * go to AppsFlyer.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';

export function trackLogin(source: string) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'login');
  // A Facebook login is reported twice: as a login like the others, and under its own event name.
  if (source === EVENT.LOGIN.FLOW._FACEBOOK) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'fb_connect_login', {
      page: ANALYTICS_PAGES._WALKTHROUGH,
      type: 'fb_login',
    });
  }
  QNAnalyticsController.trackSpecialLogin(source);
}

export function trackRegistration(source: string, user: NonRealmUser, page?: string) {
  // An empty `page` also falls back to the signup form's page, because `||` is used and not `??`.
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SERVER, 'sign_up', {
    page: page || ANALYTICS_PAGES.PRE_LOGIN.SIGN_UP.FORM._WORKFLOW,
    success: 'yes',
    email: user.email,
  });
  // A missing company or a null type is passed as undefined.
  QNAppsflyerController.trackRegisterEvent({companyType: user.company?.type ?? undefined, quizRevenue: ''});
  QNAnalyticsController.trackSpecialSignUp(source);
}
