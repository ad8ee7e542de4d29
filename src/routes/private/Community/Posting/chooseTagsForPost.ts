/*
 * Opens the choice of creative types with the limit and hint for a post, so that both posting
 * steps apply the same maximum.
 */
import {MAX_VENDOR_TYPES_PER_ISO} from '@/constants/AppConstants/MAX_VENDOR_TYPES_PER_ISO';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import {openSelectedVendorType} from '@/controllers/Community/postingScreens';

export const chooseTagsForPost = (data: readonly CreativeTag[], analyticsUnique: string) =>
  openSelectedVendorType({
    data,
    analyticsUnique,
    maxSelection: MAX_VENDOR_TYPES_PER_ISO,
    noSelectionText: `Tag up to ${MAX_VENDOR_TYPES_PER_ISO} creative types`,
  });
