/*
 * Builds the web addresses the app opens from three configured bases: the web site, the help
 * centre and the asset storage. They are put together once at load, so each build points at the
 * sites of its own configuration. Paths are fixed text, so a page that moves has to be changed
 * here.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';

/**
 * Each base is followed by a slash in the templates below, so it must be configured without one at
 * its end.
 */
const {webSiteUrl, helpCentreUrl, assetStorageUrl} = buildConfiguration;

/**
 * Some entries end in a # fragment, as _INSTANT_DEPOSIT and _COMPARE_TXN do, which opens the
 * article at one section; anything added to such an address, like a query, has to go before the #.
 * _FAQ and _LOGIN lead to the same help page under two names, so a change to one doesn't carry
 * over to the other. _COMPOSER is the editor's HTML page and the one entry taken from asset
 * storage.
 */
export const URLS = {
  _TOS: `${webSiteUrl}/terms/terms-of-service`,
  _REFERRAL_TOS: `${webSiteUrl}/referrals_tos`,
  _BLOG_FEED_RSS: `${webSiteUrl}/blog/feed`,
  _PRODUCT_EDUCATION: `${webSiteUrl}/product-education`,
  _LEAD_FORM_INACTIVE: `${webSiteUrl}/public/404`,
  _FAQ: `${helpCentreUrl}/quillnest-mobile-app/quillnest-mobile-app-help`,
  _OPPORTUNITIES_GUIDELINES: `${helpCentreUrl}/en/articles/opportunities-guidelines`,
  _LOGIN: `${helpCentreUrl}/quillnest-mobile-app/quillnest-mobile-app-help`,
  _INSTANT_DEPOSIT: `${helpCentreUrl}/en/articles/instant-deposit#why-do-i-need-to-enter-my-debit-card-information`,
  _SCHEDULING: `${helpCentreUrl}/en/articles/scheduling-in-quillnest`,
  _2FA_LEARN_MORE: `${helpCentreUrl}/en/articles/2-step-verification-login`,
  _FILE_EXPIRATION: `${helpCentreUrl}/en/articles/setting-a-smart-file-s-expiration-via-mobile-app`,
  _CLIENT_2FA_LEARN_MORE: `${helpCentreUrl}/en/articles/turning-access-codes-for-smart-files-on-or-off`,
  _LIBRARY: `${helpCentreUrl}/en/articles/using-your-image-and-file-library-on-the-mobile-app`,
  _BRANDING_LEARN_MORE: `${helpCentreUrl}/en/articles/video-setting-up-your-brand`,
  _AI_COMPOSER_LEARN_MORE: `${helpCentreUrl}/en/articles/understanding-and-using-the-ai-email-composer`,
  _COMPARE_TXN: `${helpCentreUrl}/en/articles/getting-paid-through-quillnest#compare-payment-methods`,
  _REFUNDS_BY_HAND: `${helpCentreUrl}/en/articles/tracking-refunds-on-payments-you-ve-manually-marked-as-paid-via-mobile-app`,
  _HOW_WE_TRACK_EMAILS: `${helpCentreUrl}/en/articles/why-is-my-email-tracking-wrong`,
  _SERVICES_WITH_INVOICES: `${helpCentreUrl}/en/articles/how-services-work-with-invoices-and-contracts`,
  _TIPS_AND_AUTOPAY: `${helpCentreUrl}/en/articles/using-smart-files-for-invoicing-and-payments#tips-and-autopay`,
  _RECURRING_INVOICES: `${helpCentreUrl}/en/articles/recurring-invoices-in-smart-files`,
  _COMPOSER: `${assetStorageUrl}/composer/editor.html`,
} as const;
