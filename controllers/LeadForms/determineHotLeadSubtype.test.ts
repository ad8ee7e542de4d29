/*
 * Pins the precedence of the signals: pairs win over single ones, `cvr` with `revenue` comes
 * first, and a budget alone gives no reason.
 */
import {expect, test} from 'vitest';
import {determineHotLeadSubtype} from './determineHotLeadSubtype';

test.each([
  [undefined, null],
  [{budget: '$4,000'}, null],
  [{cvr: true, revenue: true, isReferral: true}, 'both'],
  [{cvr: true, isReferral: true}, 'cvr_referral'],
  [{revenue: true, budget: '$4,000'}, 'revenue_budget'],
  [{revenue: true, isReferral: true}, 'revenue'],
  [{cvr: true}, 'cvr'],
])('a lead with %o has the subtype %s', (lead, subtype) => expect(determineHotLeadSubtype(lead)).toBe(subtype));
