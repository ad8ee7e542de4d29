/**
 * Maps each engagement screen name to a function that imports its module on demand and resolves to
 * the component. The modules use named exports, so each load picks its component from the module
 * object. The const assertion keeps the names and loader types exact.
 */
export const engagementBindings = {
  Zen: {load: () => import('./Zen/ZenScreen').then(module => module.ZenScreen)},
  Celebration: {
    load: () => import('./Celebration/Celebration').then(module => module.Celebration),
  },
  Referral: {load: () => import('./Referral/Referral').then(module => module.Referral)},
  ReferralShared: {
    load: () => import('./Referral/ReferralShared').then(module => module.ReferralShared),
  },
  InvoiceTour: {
    load: () => import('./InvoiceTour/InvoiceTour').then(module => module.InvoiceTour),
  },
  ShowContentFeed: {
    load: () => import('./ContentFeed/ContentFeedScreen').then(module => module.ContentFeedScreen),
  },
} as const;
