/*
 * Offers three member searches, each built on a query for portfolios with images and sent by
 * `fetchStart`. Each call makes a new query, so filters don't carry over to the next search.
 */
import {CommunityUsersQuery} from './CommunityUsersQuery';

const MAX_FEATURED = 5;
const MAX_NEARBY = 20;
const RADIUS = 150;

interface Spot {
  lat: number;
  long: number;
}

/** Searches for members whose portfolio has images. Each result includes one of them. */
const withPicture = (limit: number) =>
  new CommunityUsersQuery()
    .includeProject(CommunityUsersQuery.PROJECT_QUERY_TYPES.RANDOM_PROJECT_WITH_IMAGE, true)
    .limit(limit);

const near = (spot?: Spot) => withPicture(MAX_NEARBY).nearLocation(spot, RADIUS);

export const directory = {
  // Asks for six members but returns at most five.
  featured: async () => (await withPicture(MAX_FEATURED + 1).fetchStart()).slice(0, MAX_FEATURED),
  ofType: (type: string, spot?: Spot) => near(spot).vendorTypes([type]).fetchStart(),
  ofOtherTypes: (type?: string, spot?: Spot) => (type ? near(spot).excludeVendorTypes(type) : near(spot)).fetchStart(),
};
