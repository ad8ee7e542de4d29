/*
 * Runs one table of block kinds through `getActionTypesString`: no list, kinds without a label,
 * repeated kinds and more labels than fit.
 */
import {expect, test} from 'vitest';
import {getActionTypesString} from './getActionTypesString';

// Labels keep the order of the kinds, and equal ones aren't merged. Four labelled kinds show two
// and count the other two.
test.each([
  [undefined, ''],
  [null, ''],
  [['text_block', 'charge_container_block'], 'Payment'],
  [['contract_block', 'text_block', 'invoice_container_block'], 'Contract, Invoice'],
  [['invoice_container_block', 'contract_block'], 'Invoice, Contract'],
  [['contract_block', 'contract_block'], 'Contract, Contract'],
  [['invoice_container_block', 'contract_block', 'service_selection_block'], 'Invoice, Contract +1 actions'],
  [
    ['invoice_container_block', 'contract_block', 'service_selection_block', 'schedule_container_block'],
    'Invoice, Contract +2 actions',
  ],
])('what clients can do in %j: "%s"', (kinds, text) => expect(getActionTypesString(kinds)).toBe(text));
