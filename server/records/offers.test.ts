/*
 * Checks how invoice lines are matched with the services on offer, and what follows for the chosen
 * services and for the next client's invoice. The tables describe small files with one offer and
 * one invoice, which fileWith builds.
 */
import {expect, test} from 'vitest';
import {newItem} from './items';
import {chosenOf, servicesOf, withoutChoices} from './offers';
import type {Block} from './smartFiles';

const item = (_id: string, name: string) => newItem({_id, name, price_per_unit: 100});
const block = (type: string, content: object, chosen_on?: string | null): Block =>
  ({block_id: type, type, page_id: 'page-1', children: [], content, chosen_on}) as Block;

const MENUS = [item('a', 'Menu A'), item('b', 'Menu B')];
/**
 * Two services share a name so that only their ids tell them apart, and one has no name, which
 * must not match a nameless line.
 */
const CARDS = [item('100', 'Invitations'), item('140', 'Invitations'), item('none', '')];

/**
 * A table row that leaves out chosen_on passes undefined and so gets the default date. Only an
 * explicit null makes an offer on which no choice is dated.
 */
const fileWith = (chosen: string[], lines: string[][], chosen_on: string | null = '2026-12-01') => {
  const items = lines.map(([_id, name]) => item(_id, name));
  const offer = block('services_selection_block', {items: [...MENUS, ...CARDS], chosen}, chosen_on);
  return {offer, items, blocks: [offer, block('services_block', {items})]};
};

// Each entry in stands belongs to the line at the same position. In the row with both cards
// chosen, the line with id 100 claims that service, so the new line with the same name can only
// stand for 140.
test.each([
  {about: 'the chosen one', chosen: ['a'], lines: [['a', 'Menu A']], stands: ['a']},
  {
    about: 'nothing, beside the one on offer',
    chosen: ['a'],
    lines: [
      ['a', 'Menu A'],
      ['new', 'Menu A'],
    ],
    stands: ['a', undefined],
  },
  {about: 'one that was renamed', chosen: ['a'], lines: [['a', 'Menu B']], stands: ['a']},
  {about: 'another one, written by hand', chosen: ['a'], lines: [['new', ' menu b']], stands: ['b']},
  {about: 'what is not on offer', chosen: ['a'], lines: [['new', 'Travel']], stands: [undefined]},
  {about: 'a line without a name', chosen: ['a'], lines: [['new', '']], stands: [undefined]},
  {about: 'one of two names', chosen: ['140'], lines: [['new', 'Invitations']], stands: ['140']},
  {about: 'the other id', chosen: ['140'], lines: [['100', 'Invitations']], stands: ['100']},
  {about: 'the first of two, none chosen', chosen: ['a'], lines: [['new', 'Invitations']], stands: ['100']},
  {
    about: 'one of both that were chosen',
    chosen: ['100', '140'],
    lines: [
      ['new', 'Invitations'],
      ['100', 'Invitations'],
    ],
    stands: ['140', '100'],
  },
  {about: 'the member’s own, before anything is chosen', chosen: [], chosen_on: null, lines: [['new', 'Menu A']]},
])('a line of the invoice stands for $about', ({chosen, chosen_on, lines, stands = [undefined]}) => {
  const {offer, items, blocks} = fileWith(chosen, lines, chosen_on);
  expect(servicesOf(items, blocks)).toEqual(stands);
  // Compared as sets because chosenOf follows the order of the offer, not of the invoice, and
  // leaves out lines that stand for nothing.
  expect(new Set(chosenOf(offer, blocks).map(({_id}) => _id))).toEqual(new Set(stands.filter(Boolean)));
});

test("without an invoice, the client's choice decides which services are chosen", () => {
  // The invoice block exists here but has no lines, which counts the same as no invoice block at
  // all. Without chosen_on nothing is chosen, even though the offer still lists b.
  const {offer, blocks} = fileWith(['b'], []);
  expect(chosenOf(offer, [offer])).toEqual([MENUS[1]]);
  expect(chosenOf(offer, blocks)).toEqual([MENUS[1]]);
  expect(chosenOf({...offer, chosen_on: null}, blocks)).toEqual([]);
});

test.each([
  {about: 'chosen', chosen: ['a'], left: ['travel']},
  {about: 'chosen in an older copy', chosen: ['a'], chosen_on: null, left: ['travel']},
  {about: 'never chosen', chosen: [], chosen_on: null, left: ['a', 'new', 'travel']},
])('the next client gets an invoice without the services that were chosen before; the offer was $about', given => {
  // After a choice, "a" goes by its id and "new" by its name, although the client chose only Menu
  // A: a line is removed if it stands for a service on offer. Before a choice, even the line with
  // the offered id stays, as the member put it there.
  const lines = [
    ['a', 'Menu A'],
    ['new', 'Menu B'],
    ['travel', 'Travel'],
  ];
  const {blocks} = fileWith(given.chosen, lines, given.chosen_on);
  // The invoice is the second block. For arrays, toMatchObject compares the length too, so a line
  // that should have been removed makes this fail.
  expect(withoutChoices(blocks)[1].content?.items).toMatchObject(given.left.map(_id => ({_id})));
});
