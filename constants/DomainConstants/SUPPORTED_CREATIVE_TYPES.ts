import {EXTENDED_CREATIVE_TYPES} from './EXTENDED_CREATIVE_TYPES';

/** The types that community posts can be tagged with, and by which members can be found. */
export const SUPPORTED_CREATIVE_TYPES = EXTENDED_CREATIVE_TYPES.filter(({supported}) => supported);
