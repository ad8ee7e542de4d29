/*
 * Checks the smart file helpers through SmartFilesUtil, the object that the rest of the app can
 * call. Tables of cases cover the template descriptions and the amount input, and separate tests
 * cover email encoding, block rules and sorting. The encoding depends on a global flag, which is
 * set back after each test.
 */
import {afterEach, expect, test} from 'vitest';
import {Globals} from '../Globals';
import {SmartFilesUtil} from '../SmartFilesUtil';

const {getReusableTemplateInfoText, setPaymentScheduleEditAmountInputText: nextText} = SmartFilesUtil;

/**
 * Used for both an invoice and a schedule, so those two cases show that only the invoice starts
 * with the total.
 */
const payments = {
  count: 1,
  total_price: 1500,
  first_payment_variable: {due_date: '2024-01-05'},
  first_payment_content: {amount_calc_type: 'fixed', fixed_amount: 500, date_calc_type: 'fixed'},
  rest_payment_count: 2,
};

test.each([
  ['contract_block', {count: 1, per_block_data: [{first_line: 'We agree'}]}, 'We agree'],
  ['contract_block', {count: 3}, '3 Contract blocks'],
  ['invoice_container_block', payments, '$1500, $500, 5 January 2024 , +2'],
  ['payment_schedule_block', payments, '$500, 5 January 2024 , +2'],
  ['payment_schedule_block', {count: 1}, ''],
  [
    'invoice_container_block',
    {count: 1, invoice_type: 'recurring', total_price: 90, repetition_unit_type: 'custom', custom_unit_type: 'months'},
    '$90, Monthly recurring payments',
  ],
  ['invoice_container_block', {...payments, count: 0}, ''],
])('a reusable %s with %j is described as "%s"', (blockType, action_block_data, text) => {
  expect(getReusableTemplateInfoText({action_block_data}, blockType)).toBe(text);
});

// Each row holds the calculation type, the old text, the typed text and the shown text. From "12%"
// to "12" only the sign was deleted, so the 2 goes as well and "1%" is left. From "50%" to "7" the
// old text isn't "7%", so the 7 is kept.
test.each([
  ['fixed', '', '5', '$5'],
  ['fixed', '$5', '$', ''],
  ['fixed', '$500', '7', '$7'], // the whole amount was selected, and replaced by typing
  ['fixed', '$5', '$50', '$50'],
  ['fixed', '$1500', '750,5', '$750,5'], // the whole amount was replaced by pasting
  ['percentage', '1%', '1%2', '12%'],
  ['percentage', '12%', '12', '1%'],
  ['percentage', '1%', '1', ''],
  ['percentage', '1%', '%', ''],
  ['percentage', '50%', '7', '7%'],
  ['percentage', '50%', '25', '25%'],
])('in a %s amount, a change from "%s" to "%s" shows "%s"', (calcType, before, typed, shown) => {
  expect(nextText(before, typed, calcType)).toBe(shown);
});

test('an amount field opens with "$" or "%"', () => {
  expect(nextText('', '40', 'fixed', true)).toBe('$40');
  expect(nextText('', '40', 'percentage', true)).toBe('40%');
  expect(nextText('', '', 'fixed', true)).toBe('');
  // The last argument turns off the rule for a deleted sign, which would otherwise remove the 5
  // and leave an empty text.
  expect(nextText('5%', '5', 'percentage', true)).toBe('5%'); // "50" was selected and replaced by typing
});

// Runs after a failed test too, so a changed flag can't affect the next one.
afterEach(() => {
  Globals.IS_PROD_ENV = true;
});

test('only the production server gets emails in its own encoding', () => {
  // The bytes are 61 00 62 00 63 00, with the low byte of each character first.
  expect(SmartFilesUtil.toBinaryBase64('abc')).toBe('YQBiAGMA');
  // The euro sign is U+20AC and becomes AC 20, which shows that the high byte is kept.
  expect(SmartFilesUtil.toBinaryBase64('é€')).toBe('6QCsIA==');
  Globals.IS_PROD_ENV = false;
  expect(SmartFilesUtil.toBinaryBase64('abc')).toBe('abc');
});

test('a block has the title of its composition, and an unknown block has no rules', () => {
  expect(SmartFilesUtil.mapBlockTitle('container_block', 'company_info')).toBe('Company info');
  // An unmatched composition falls back to the first rule of the block type.
  expect(SmartFilesUtil.mapBlockTitle('container_block', 'other')).toBe('Layouts');
  expect(SmartFilesUtil.blockRuleOf('navigation_block')).toBeUndefined();
});

test('sorts a copy of the templates, and equal ones keep their order', () => {
  const list = [
    {title: 'proposal', created_at: '2024-01-02'},
    {title: 'Album'},
    {title: 'Proposal', created_at: '2024-01-03'},
  ];
  // Each call sorts the same list, so the later expectations also depend on it not being changed.
  const titles = (key: string) => SmartFilesUtil.sortData(list, key).map(({title}) => title);
  expect(titles('flowNameAsc')).toEqual(['Album', 'proposal', 'Proposal']);
  // "Album" has no date, which counts as the oldest.
  expect(titles('createdAtNewest')).toEqual(['Proposal', 'proposal', 'Album']);
  expect(titles('mostUsed')).toEqual(['proposal', 'Album', 'Proposal']);
});
