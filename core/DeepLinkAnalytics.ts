/*
 * Turns the facts about an opened link into analytics properties. `sendAnalyticsIfAppsflyerLink`
 * checks the link first and then builds the properties of its event with
 * `getDeepLinkingAnalyticsObject`.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {buildConfiguration} from '@/platform/buildConfiguration';
import type {AttributionData} from '@/platform/integrations/attribution';
import {QNAnalyticsController} from './QNAnalyticsController';

/**
 * Drives both the `LinkFacts` type and the filter below, so a name added here is accepted and
 * sent.
 */
const OPTIONAL = ['supported', 'subValue', 'campaign', 'source', 'afSub1', 'metaData'] as const;

type LinkFacts = {link: string} & Partial<Record<(typeof OPTIONAL)[number], unknown>>;

export const DeepLinkAnalytics = {
  // `link` is always kept, but an optional fact is left out if it is falsy, which includes `0` and
  // `false`.
  getDeepLinkingAnalyticsObject: (facts: LinkFacts) => ({
    link: facts.link,
    ...Object.fromEntries(OPTIONAL.filter(name => facts[name]).map(name => [name, facts[name]])),
  }),

  /** For a link of a campaign that only opens the app, and no specific screen. */
  sendAnalyticsIfAppsflyerLink({link, campaign, media_source}: AttributionData) {
    // Missing data throws, whereas a link without the expected host just returns untracked.
    if (!link) throw new Error('link data without a link');
    if (!link.includes(buildConfiguration.attributionLinkHost)) return;
    QNAnalyticsController.newTrackWithProperties(
      ANALYTICS_EVENT_NAMES._ACTION,
      'deep_linking_open',
      DeepLinkAnalytics.getDeepLinkingAnalyticsObject({link: '', subValue: '', campaign, source: media_source}),
    );
  },
};
