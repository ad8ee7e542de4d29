/*
 * Checks which typed texts count as amounts or percentages, and when a comma is a decimal or a
 * thousands separator.
 */
import {expect, test} from 'vitest';
import {filterAmountInput, parseAmount, parsePercentage} from './parseAmount';

// A comma before three digits groups thousands, so "12,500" is 12500, but "0,145" is 0.145 because
// no grouped number starts with zero. A single point is decimal even before three digits.
test.each([
  ['1500', 1500],
  [' $1,500 ', 1500],
  ['$ 1 500,50', 1500.5],
  ['1,234,567.89', 1234567.89],
  ['1.234.567,89', 1234567.89],
  ['12,5', 12.5],
  ['12,50', 12.5],
  ['12,500', 12500],
  ['0,145', 0.145],
  ['-0,500', -0.5],
  ['00,5', 0.5],
  ['1,500', 1500],
  ['1.500', 1.5],
  ['1.234', 1.234],
  ['.5', 0.5],
  [',5', 0.5],
  ['12.', 12],
  ['12,', 12],
  ['007', 7],
  ['-$10', -10],
  ['0', 0],
])('"%s" is the amount %d', (text, amount) => {
  expect(parseAmount(text)).toBe(amount);
});

test.each([
  '',
  '$',
  '-',
  '.',
  ',',
  '12abc',
  '1e3',
  '50%',
  '5-3',
  '1.2.3',
  '1,2,3',
  '1,234,56',
  '0,500,000',
  '1,234.56.7',
])('"%s" is not an amount', text => {
  expect(parseAmount(text)).toBeUndefined();
});

// Every comma turns into a point first, so "1,000" is 1, while "1,000.5" ends up with two points
// and is refused.
test.each([
  ['9,975', 9.975],
  ['9.975', 9.975],
  ['9,975 %', 9.975],
  ['10%', 10],
  ['1,000', 1],
  ['12,', 12],
  ['150', 150],
  ['-5', -5],
  ['1,000.5', undefined],
  ['1.000,5', undefined],
  ['1,234,567', undefined],
  ['%', undefined],
  ['', undefined],
])('"%s" is the percentage %s', (text, percentage) => {
  expect(parsePercentage(text)).toBe(percentage);
});

test.each([
  ['$1,234.50', '1,234.50'],
  ['-12,5 %', '-12,5'],
  ['1-2 weeks', '12'],
])('an amount field changes "%s" to "%s"', (typed, kept) => {
  expect(filterAmountInput(typed)).toBe(kept);
});
