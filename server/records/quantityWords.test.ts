/*
 * Checks the words in which clients read a service's quantity and unit price, first through
 * `offeredQuantity` and then through the rows of a classic price sheet. Each case of the table
 * builds an item, puts its styles in an invoice block and compares the resulting text.
 */
import {expect, test} from 'vitest';
import {classicPriceRows} from './classicPriceRows';
import {newItem} from './items';
import {newPriceSheet} from './pricing';
import {offeredQuantity} from './quantityWords';
import type {Block} from './smartFiles';

const paper = {name: 'Handmade paper', price_per_unit: 6.2, quantity: 120};
const word = {name: 'Word', price_per_unit: 0.145};

// In the last case 3 × 0.145 = 0.435 is rounded to 0.44, and 6.20 + 0.44 gives $6.64.
test.each([
  {service: {...paper, quantity: 1}, words: ''},
  {service: paper, words: '120 × $6.20'},
  {service: {...paper, unit: 'item'}, words: '120 × $6.20'},
  {service: {...paper, unit: 'item'}, styles: {show_unit: true}, words: '120 items × $6.20'},
  {service: paper, styles: {show_quantity_and_price: false, show_unit: true}, words: ''},
  {service: {...paper, unit: 'item'}, styles: {show_quantity_and_price: false, show_unit: true}, words: '120 items'},
  {service: {...word, quantity: 10_250}, words: '10250 × $0.145'},
  // The price of a package is the sum of its lines, each rounded to whole cents.
  {service: {...paper, quantity: 2, children: [newItem({...word, quantity: 3})]}, words: '2 × $6.64'},
])('clients see the quantity of $service.quantity $service.name as "$words"', ({service, styles, words}) => {
  const invoice = {type: 'services_block', styles} as unknown as Block;
  expect(offeredQuantity(newItem(service), [invoice])).toBe(words);
  // If there is no services block, the default styles apply, so a case without styles must give
  // the same words for an empty list of blocks.
  if (!styles) expect(offeredQuantity(newItem(service), [])).toBe(words);
});

test('classic files also show all decimals of a price per unit', () => {
  const sheet = newPriceSheet({_id: 'prices', package_services: [newItem({...word, quantity: 2000})]});
  expect(classicPriceRows(sheet)[0]).toMatchObject({detail: '2000 × $0.145', value: '$290.00'});
});
