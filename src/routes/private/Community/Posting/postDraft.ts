/*
 * Types for a post that is being written, shared by the posting steps and the budget picker.
 */
import type {BUDGET} from '@/constants/DomainConstants/BUDGET';
import type {CreativeTag} from '@/controllers/Community/creativeTags';

/** A place as the location picker returns it. */
export type PostPlace = {
  name?: string | null;
  location?: {lat?: number | null; lng?: number | null} | null;
  state?: unknown;
};
/**
 * Derived from the entries of BUDGET, so a change there carries over to this type.
 */
export type BudgetChoice = (typeof BUDGET)[number];
export type DetailsDraft = {description: string; address?: PostPlace | null; selectBudgetType?: BudgetChoice};
export type PostDraft = {lookingFor: string; selectedCreativeTypes: readonly CreativeTag[]; moreDetails: DetailsDraft};
