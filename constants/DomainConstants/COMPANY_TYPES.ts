/*
 * Keeps the creative types marked as company types, in source order.
 */
import {EXTENDED_CREATIVE_TYPES} from './EXTENDED_CREATIVE_TYPES';

export const COMPANY_TYPES = EXTENDED_CREATIVE_TYPES.filter(({isCompanyType}) => isCompanyType);
