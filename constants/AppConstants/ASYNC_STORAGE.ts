/**
 * Collects the keys under which values are kept in the device's storage. A changed string no
 * longer finds what an installed app saved under the old one, so a rename needs a migration. The
 * ':key' ending is part of the key, and _DEEP_LINKING_STOMACH is the one entry without it.
 */
export const ASYNC_STORAGE = {
  _DEEP_LINKING_STOMACH: '@deepLinkingStomach',
  _PROJECTS_SORT_OBJ: '@projectsSortObj:key',
  _WATCHED_OPPORTUNITIES_MODAL_KEY: '@WatchedOpportunitiesModal:key',
  _USER_STORY_ID_KEY: '@UserStoryId:key',
  _USER_AD_ID_KEY: '@UserAdId:key',
  _USER_AD_OR_STORY_KEY: '@UserAdOrStory:key',
  _SETUP_GUIDE_COMPLETED_STEPS: '@SetupGuideCompletedSteps:key',
  _CACHED_IMAGES: '@CachedImages:key',
  _ATTENTION_DATA: '@AttentionData:key',
  _PASSWORD_EXPIRED_RECOVERY: '@asyncStoragePasswordExpiredRecovery:key',
  _USER_EMAIL: '@UserEmail:key',
  _DID_RUN_ONCE: '@DidRunOnce:key',
} as const;
