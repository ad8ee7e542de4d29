/*
 * Describes a member search by types and place, and turns it into a count and query parameters.
 */
import type {ChosenLocation} from '@/controllers/Projects/chosenLocation';

export interface MemberFilter {
  /** In the order in which they were chosen. */
  types: readonly string[];
  place?: ChosenLocation;
}

/**
 * A place counts as one: two types and a place give 3.
 */
export const filterCount = ({types, place}: MemberFilter) => types.length + (place ? 1 : 0);

/**
 * Unset parts are left out entirely. Each type ends with a comma, even the last: `dj` and `venue`
 * give "dj,venue,".
 */
export const filterQuery = ({types, place}: MemberFilter) => ({
  ...(types.length > 0 && {vendor_types: types.map(type => `${type},`).join('')}),
  ...(place && {city: place.name, state: place.state}),
});

/**
 * Returns a new list and adds at the end, which keeps the order of choice.
 */
export const toggled = (types: readonly string[], type: string) =>
  types.includes(type) ? types.filter(other => other !== type) : [...types, type];
