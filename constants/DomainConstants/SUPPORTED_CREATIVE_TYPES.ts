import {EXTENDED_CREATIVE_TYPES} from './EXTENDED_CREATIVE_TYPES';

/** What a post of the community can be tagged with and members can be found by. */
export const SUPPORTED_CREATIVE_TYPES = EXTENDED_CREATIVE_TYPES.filter(({supported}) => supported);
