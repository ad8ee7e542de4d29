import {LOCATION} from '@/constants/AppConstants/LOCATION';
import {MAX_VENDOR_TYPES_PER_ISO} from '@/constants/AppConstants/MAX_VENDOR_TYPES_PER_ISO';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import type {NewPost} from '@/controllers/Community/savePost';
import type {DetailsDraft, PostPlace} from './postDraft';

interface WrittenPost extends DetailsDraft {
  lookingFor: string;
  tags: readonly CreativeTag[];
  type: string;
}

/** Only paid work has a budget, but the member may have chosen one before they changed the type. */
export function newPostOf({lookingFor, tags, type, description, address, selectBudgetType}: WrittenPost): NewPost {
  const {lat, lng} = address?.location ?? {};
  const budget = type === OPPORTUNITY.TYPE._PAID ? selectBudgetType : undefined;
  return {
    lookingFor: lookingFor.trim(),
    vendorTypes: tags.map(tag => tag.type),
    description: description.trim(),
    location: address?.name ?? undefined,
    coordinates: typeof lat === 'number' && typeof lng === 'number' ? [lng, lat] : undefined,
    opportunityType: type,
    ...(budget && {min: budget.min, ...('max' in budget && {max: budget.max})}),
  };
}

/** True if a post to all locations has no tags, or too many of them. */
export const isTooWide = (address: PostPlace | null | undefined, tagCount: number) =>
  address?.name === LOCATION._EVERYWHERE.description && (tagCount < 1 || tagCount > MAX_VENDOR_TYPES_PER_ISO);
