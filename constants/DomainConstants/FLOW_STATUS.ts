/*
 * Gives the statuses of a smart file their badge text and colours. 'sent' and 'viewed' look alike
 * except for the text. The keys equal the values of FlowStatus, so a new status needs an entry in
 * both.
 */
import {Colors} from '../Colors';

export const FLOW_STATUS = [
  {key: 'draft', text: 'DRAFT', backgroundColor: Colors.GREY._NINE_OPACITY_02, color: Colors.GREY._TWO},
  {key: 'sent', text: 'SENT', backgroundColor: Colors.BLUE._OLD_BRAND_OPACITY_20, color: Colors.BLUE._OLD_BRAND},
  {key: 'viewed', text: 'VIEWED', backgroundColor: Colors.BLUE._OLD_BRAND_OPACITY_20, color: Colors.BLUE._OLD_BRAND},
  {key: 'in_progress', text: 'IN PROGRESS', backgroundColor: Colors.BLUE._OLD_BRAND, color: Colors.WHITE._ONE},
  {key: 'completed', text: 'COMPLETED', backgroundColor: Colors.GREEN._ONE, color: Colors.WHITE._ONE},
  {key: 'expired', text: 'EXPIRED', backgroundColor: Colors._QUILLNEST_RED, color: Colors.WHITE._ONE},
] as const;
