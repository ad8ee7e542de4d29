/*
 * Table tests for two functions without side effects: one puts a form's block kinds into words,
 * the other names the reason why a lead is hot.
 */
import {expect, test} from 'vitest';
import {determineHotLeadSubtype} from './determineHotLeadSubtype';
import {getActionTypesString} from './LeadFormsActions';

// Text blocks don't count, but repeats do. Only two actions are named, so a third one shows as "+1
// actions".
test.each([
  [undefined, ''],
  [null, ''],
  [['contract_block', 'text_block', 'invoice_container_block'], 'Contract, Invoice'],
  [['contract_block', 'contract_block'], 'Contract, Contract'],
  [['invoice_container_block', 'contract_block', 'service_selection_block'], 'Invoice, Contract +1 actions'],
])('what clients do in %j: "%s"', (kinds, text) => expect(getActionTypesString(kinds)).toBe(text));

// The rows with several signals fix their precedence: a referral changes the result only beside
// `cvr`, a budget only beside `revenue`.
test.each([
  [undefined, null],
  [{budget: '$4,000'}, null],
  [{cvr: true, revenue: true, isReferral: true}, 'both'],
  [{cvr: true, isReferral: true}, 'cvr_referral'],
  [{revenue: true, budget: '$4,000'}, 'revenue_budget'],
  [{revenue: true, isReferral: true}, 'revenue'],
  [{cvr: true}, 'cvr'],
])('a lead with %o is of the kind %s', (lead, subtype) => expect(determineHotLeadSubtype(lead)).toBe(subtype));
