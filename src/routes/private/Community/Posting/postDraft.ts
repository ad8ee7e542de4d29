import {BUDGET} from '@/constants/DomainConstants/BUDGET';
import {type CreativeTag, tagOfType} from '@/controllers/Community/creativeTags';
import type {NewPost} from '@/controllers/Community/savePost';

/** A place as the picker hands it over. */
export type PostPlace = {
  name?: string | null;
  location?: {lat?: number | null; lng?: number | null} | null;
  state?: unknown;
};
export type BudgetChoice = (typeof BUDGET)[number];
/** What the last step asks for. Without the key `address` it has not been open yet. */
export type DetailsDraft = {description: string; address?: PostPlace | null; selectBudgetType?: BudgetChoice};
/** A post that is being written. */
export type PostDraft = {lookingFor: string; selectedCreativeTypes: readonly CreativeTag[]; moreDetails: DetailsDraft};

/** What was lost when a post could not be sent. */
export function draftOf(post: NewPost): PostDraft {
  const {lookingFor, vendorTypes, description = '', location, coordinates, min} = post;
  const [lng, lat] = coordinates ?? [];
  return {
    lookingFor,
    selectedCreativeTypes: vendorTypes.map(tagOfType),
    moreDetails: {
      description,
      address: location ? {name: location, location: coordinates && {lat, lng}} : undefined,
      selectBudgetType: BUDGET.find(budget => budget.min === min),
    },
  };
}
