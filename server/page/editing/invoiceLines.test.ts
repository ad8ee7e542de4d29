/*
 * Checks which lines an invoice has after a client has chosen services of an offer. Each case
 * builds a revision with an offer and an invoice, applies the choice with `takeChosen`, and
 * compares the ids that are left, including their order.
 */
import {expect, test} from 'vitest';
import {newItem} from '../../records/items';
import {invoicePage, makeRevision, servicesPage} from '../../records/smartFilePages';
import {itemsIn, takeChosen} from './invoiceLines';

/**
 * "own" was never offered. "new b" has its own id but the name of an offered service, which makes
 * it count as "b".
 */
const NAMES: Record<string, string> = {a: 'Menu A', b: 'Menu B', bar: 'Bar', own: 'Travel', 'new b': 'Menu B'};
const items = (ids: string[]) => ids.map(_id => newItem({_id, name: NAMES[_id], price_per_unit: 100}));

// `before` is the earlier choice, or null if there was none, and `shown` is what the client saw as
// selected. For "one more after the member has removed one", "b" was seen and is no longer
// invoiced, so only "bar" is added to "a".
test.each([
  {about: 'for the first time', before: null, lines: ['a', 'own'], choice: ['b'], left: ['own', 'b']},
  {about: 'for the first time, twice', before: ['b'], lines: ['own', 'b'], choice: ['b'], left: ['own', 'b']},
  {about: 'another one', before: ['a'], lines: ['a', 'own'], choice: ['b'], left: ['own', 'b']},
  {about: 'one more', before: ['a'], lines: ['a'], choice: ['a', 'bar'], left: ['a', 'bar']},
  {
    about: 'one more after the member has removed one',
    before: ['a', 'b'],
    lines: ['a'],
    choice: ['a', 'b', 'bar'],
    left: ['a', 'bar'],
  },
  {
    about: 'again what the member has removed',
    before: ['a', 'b'],
    shown: ['a'],
    lines: ['a'],
    choice: ['a', 'b'],
    left: ['a', 'b'],
  },
  {
    about: 'only what the member has removed',
    before: ['a', 'b'],
    lines: ['a', 'own'],
    choice: ['b'],
    left: ['own', 'b'],
  },
  {about: 'what the member has already added', before: ['a'], lines: ['new b'], choice: ['b'], left: ['new b']},
  {
    about: 'again what the member has replaced',
    before: ['a'],
    shown: ['b'],
    lines: ['new b'],
    choice: ['a'],
    left: ['a'],
  },
  {
    about: 'one more while the member is replacing a service',
    before: ['a'],
    lines: ['b'],
    choice: ['a', 'bar'],
    left: ['b', 'bar'],
  },
  {
    about: 'another one instead of the replaced service',
    before: ['a'],
    lines: ['new b'],
    choice: ['bar'],
    left: ['bar'],
  },
  {
    about: 'fewer services while the member is replacing one',
    before: ['a', 'bar'],
    lines: ['b', 'bar'],
    choice: ['a'],
    left: ['b'],
  },
])('a client chooses $about', ({before, shown = before ?? [], lines, choice, left}) => {
  const revision = makeRevision([servicesPage(items(['a', 'b', 'bar'])), invoicePage(items(lines), [])]);
  const [offer] = revision.blocks;
  // `chosen_on` is set only if there was an earlier choice. Without it, `takeChosen` doesn't look
  // for replaced services.
  Object.assign(offer, {chosen_on: before && '2026-12-01', content: {...offer.content, chosen: before ?? []}});
  takeChosen(revision, offer, choice, shown);
  // Comparing ids is enough, since an added line keeps the id of its offered service.
  expect(itemsIn(revision).map(({_id}) => _id)).toEqual(left);
});
