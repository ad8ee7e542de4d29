/*
 * Connects the screen names of the community section with the code that loads their components.
 * Each `load` is a function, so a screen's module is imported when the loader is called and not
 * when this table is read. Names whose loader is `notReady` have no community component behind
 * them.
 */
import {notReady} from '@/src/routes/Binding';

/**
 * Each loader resolves to the component itself, not to the module, so the export picked in `then`
 * must exist under that name. The import paths are written out as literals because bundlers such
 * as Metro resolve them at build time; a path put together from variables wouldn't work. The key
 * may differ from the component, as with NetworkProfile and NetworkProfileView.
 */
export const communityBindings = {
  Discover: {load: () => import('./Discover/Discover').then(module => module.Discover)},
  OpportunitiesFeed: {load: notReady},
  DiscoverSearch: {load: () => import('./DiscoverSearch/DiscoverSearch').then(module => module.DiscoverSearch)},
  DiscoverFilter: {load: () => import('./DiscoverFilter/DiscoverFilter').then(module => module.DiscoverFilter)},
  NetworkProfile: {load: () => import('./Profile/NetworkProfileView').then(module => module.NetworkProfileView)},
  GetFeatured: {load: () => import('./GetFeatured/GetFeaturedView').then(module => module.GetFeaturedView)},
  ChooseISOType: {load: () => import('./Posting/ChooseISOTypeView').then(module => module.ChooseISOTypeView)},
  DefineISO: {load: () => import('./Posting/DefineISOView').then(module => module.DefineISOView)},
  SelectVendorType: {load: () => import('./Posting/SelectVendorTypeView').then(module => module.SelectVendorTypeView)},
  MoreDetailsISO: {load: () => import('./Posting/MoreDetailsISOView').then(module => module.MoreDetailsISOView)},
  OtherVendorType: {load: () => import('./Posting/OtherVendorTypeView').then(module => module.OtherVendorTypeView)},
  OppCloseReasons: {load: () => import('./Posts/OppCloseReasonsView').then(module => module.OppCloseReasonsView)},
  FilterFeed: {load: notReady},
  OpportunitiesSettings: {load: notReady},
  MyPostsContainer: {load: () => import('./MyPosts/MyPostsContainerView').then(module => module.MyPostsContainerView)},
  ISOFull: {load: () => import('./Posts/ISOFullView').then(module => module.ISOFullView)},
  Likes: {load: () => import('./Likes/Likes').then(module => module.Likes)},
  OpportunityFirstGlance: {
    load: () => import('./FirstGlance/OpportunityFirstGlanceView').then(module => module.OpportunityFirstGlanceView),
  },
  SelectVdlChapter: {load: () => import('./Chapters/SelectVdlChapterView').then(module => module.SelectVdlChapterView)},
  SelectVdlChapterModal: {
    // Resolves to the same component as SelectVdlChapter, so a change to that view affects both
    // screen names.
    load: () => import('./Chapters/SelectVdlChapterView').then(module => module.SelectVdlChapterView),
  },
  MeProfile: {load: () => import('./Profile/MeProfileView').then(module => module.MeProfileView)},
  EditProfile: {load: notReady},
} as const;
