/*
 * Checks the pure functions behind the list of saved items and behind the reordering of invoice
 * lines. No server or component is needed, as plain objects go in and the results are compared
 * directly.
 */
import {expect, test} from 'vitest';
import {descriptionOf, itemPrice, itemSections, saleOf} from './invoiceItems';
import {movedLine, placeLine} from './reorderLines';

const item = (name: string, type: string) => ({name, type});
/**
 * The capital in "Day" matters: a comparison by character code would put it before "album", while
 * the expected order ignores case.
 */
const [album, Day, hour] = [item('album', 'service'), item('Day', 'package'), item('hour', 'service')];
const lists = {recentlyUsed: [hour, Day], allItems: [Day, hour, album], packages: [Day], items: [hour, album]};

test.each([
  {filter: 'all', shown: {'RECENTLY USED': 'hour Day', 'A - Z': 'album Day hour'}},
  {filter: 'packages', shown: {'RECENTLY USED': 'Day', 'A - Z': 'Day'}},
  {filter: 'items', shown: {'RECENTLY USED': 'hour', 'A - Z': 'album hour'}},
] as const)('with the filter "$filter", the member sees $shown', ({filter, shown}) => {
  const sections = itemSections(lists, filter);
  const names = sections.map(({title, data}) => [title, data.map(row => row.item.name).join(' ')]);
  expect(Object.fromEntries(names)).toEqual(shown);
  // "Day" and "hour" are in both sections under the filter "all", so this would fail if keys were
  // made from the item alone.
  const keys = sections.flatMap(({data}) => data.map(({key}) => key));
  expect(new Set(keys).size).toBe(keys.length);
});

test('a saved item shows its price, its description and the project in which it was sent', () => {
  // The price per unit wins when both prices are given.
  expect(itemPrice({price_per_unit: 12.5, price: 25})).toBe('$12.5');
  expect(itemPrice({price_per_unit: 0.145})).toBe('$0.145');
  expect(itemPrice({})).toBe('$0');
  expect(saleOf({project_name: 'Hollis', sent_on: 'Mar 05, 2027'})).toEqual({
    place: 'Sent in Hollis',
    day: ' on Mar 05, 2027',
  });
  expect(saleOf({sent_on: 'Mar 05, 2027'})).toEqual({place: 'Sent', day: ' on Mar 05, 2027'});
  expect(saleOf({})).toBeUndefined();
  expect(descriptionOf({description: '<p>Prints &amp; <b>frames</b></p>\n<p>&#8364;&nbsp;5</p>'})).toBe(
    'Prints & frames € 5',
  );
  // An empty paragraph leaves no text after the conversion, so it gets the same fallback as a
  // missing description.
  expect(descriptionOf({description: '<p></p>'})).toBe('No description');
});

const linesOf = (...orders: number[]) => orders.map(order => ({block_id: `${order}`, title: '', price: 1, order}));

// The target index counts in the list without the moved line. For [1, 2, 3] from 2 to 1, the
// others are 1 and 2, which gives 1.5. Before a first line with order 0, halving would give 0
// again and so a tie, which is why the result is 0 - 1 = -1.
test.each([
  {orders: [1, 2], from: 1, to: 0, order: 0.5},
  {orders: [1, 2], from: 0, to: 1, order: 3},
  {orders: [1, 2, 3], from: 2, to: 1, order: 1.5},
  {orders: [0, 1], from: 1, to: 0, order: -1},
  {orders: [-1, 0], from: 1, to: 0, order: -2},
])('when line $from of $orders is dropped at $to, it gets the order $order', ({orders, from, to, order}) => {
  const moved = movedLine(linesOf(...orders), from, to);
  expect(moved.order).toBe(order);
  expect(placeLine(linesOf(...orders), moved)[to]).toEqual(moved);
});
