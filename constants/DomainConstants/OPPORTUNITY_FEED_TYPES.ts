/**
 * Tells apart the opportunities, ads and stories of the opportunity feed.
 */
export const OPPORTUNITY_FEED_TYPES = {_OPPORTUNITY: 'opportunity', _AD: 'ad', _STORY: 'story'} as const;
