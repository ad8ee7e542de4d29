import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {CommunityService} from './CommunityService';

const MAX_FEATURED = 5;
const MAX_NEARBY = 20;
const RADIUS = 150;

interface Spot {
  lat: number;
  long: number;
}

/** Members who have something to show: one picture comes with each. */
async function find(params: object) {
  const {data} = await CommunityService.listNetworkUsers({
    page: 1,
    include_project: 'random_project_with_image',
    require_project: true,
    ...params,
  });
  if (!data) throw new Error('NetworkUsers API query error');
  return toCamelCaseKeys<CommunityMember[]>(data);
}

const near = (spot?: Spot) => ({num_results: MAX_NEARBY, ...(spot && {...spot, radius: RADIUS})});

/** Those whom the directory of the community shows. */
export const directory = {
  featured: async () => (await find({num_results: MAX_FEATURED + 1})).slice(0, MAX_FEATURED),
  ofType: (type: string, spot?: Spot) => find({...near(spot), vendor_types: [type]}),
  ofOtherTypes: (type?: string, spot?: Spot) => find({...near(spot), exclude_vendor_types: type}),
};
