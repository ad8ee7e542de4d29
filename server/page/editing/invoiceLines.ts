import {difference, intersection, partition} from 'es-toolkit';
import {roundTo} from '@/core/common/numbers';
import {cleanHtml} from '../../http/cleanHtml';
import type {Input} from '../../http/Input';
import {invoiceIn, isTaxed, itemsOf, priceOf, summaryOf, TAX_IDS, type TaxId, taxName} from '../../records/invoices';
import type {Item} from '../../records/items';
import {isSameName, servicesOf} from '../../records/offers';
import type {Block, Revision} from '../../records/smartFiles';
import {newId} from '../../storage/ids';
import {imageFromApp} from './changes';
import {encodedText} from './encodedText';

export function keepItems(revision: Revision, items: Item[]) {
  const {services} = invoiceIn(revision);
  if (services) services.content = {...services.content, items: items.toSorted((a, b) => a.order - b.order)};
}

export const itemsIn = (revision: Revision) => itemsOf(invoiceIn(revision).services);

/** If `change` returns nothing, the item is removed. */
const withItem = (items: Item[], id: string, change: (item: Item) => Item | undefined): Item[] =>
  items.flatMap(item => {
    if (item._id === id) return change(item) ?? [];
    const {children} = item;
    if (!children?.length) return item;
    return {...item, children: withItem(children, id, change).toSorted((a, b) => a.order - b.order)};
  });

export const changeItem = (revision: Revision, id: string, change: (item: Item) => Item | undefined) =>
  keepItems(revision, withItem(itemsIn(revision), id, change));

export const taxesOf = (item: Item): Record<string, boolean> =>
  Object.fromEntries(TAX_IDS.map(id => [id, isTaxed(item, id)]));

/** All taxes of the invoice apply to a new item. */
export function newLine(revision: Revision, given: Partial<Item>): Item {
  const summary = summaryOf(invoiceIn(revision).summary);
  return {
    _id: newId(),
    order: 1,
    name: '',
    category: null,
    description: '',
    quantity: 1,
    unit: '',
    price_per_unit: 0,
    price: 0,
    taxable: false,
    taxes: Object.fromEntries(TAX_IDS.map(id => [id, summary[id].active])),
    ...given,
  };
}

const behind = (items: Item[]) => Math.max(0, ...items.map(({order}) => order)) + 1;

/** Adds an item to the invoice, or to the package with this id. */
export function addLine(revision: Revision, parentId: string, line: Item) {
  const items = itemsIn(revision);
  if (!items.some(({_id}) => _id === parentId)) return keepItems(revision, [...items, {...line, order: behind(items)}]);
  return changeItem(revision, parentId, ({children = [], ...item}) => ({
    ...item,
    children: [...children, {...line, order: behind(children)}],
  }));
}

/**
 * Updates the invoice after a client has `chosen` services of an offer. The member's own items, which were never
 * offered, stay. Services that the client has `seen` as selected, but that the member has removed since, aren't added
 * again unless nothing else is left. An item with which the member has replaced a service also stays, until the client
 * deselects that service.
 */
export function takeChosen(revision: Revision, offer: Block, chosen: string[], seen: string[]) {
  const {blocks} = revision;
  const services = servicesOf(itemsIn(revision), blocks.includes(offer) ? blocks : [...blocks, offer]);
  const offered = itemsOf(offer).map(({_id}) => _id);
  const [invoiced, missing] = partition(offered, id => services.includes(id));
  const isNoExchange = !offer.chosen_on || difference(seen, [...chosen, ...invoiced]).length > 0;
  const dropped = difference(invoiced, chosen).filter(id => isNoExchange || seen.includes(id));
  const wanted = intersection(missing, chosen);
  const newlyChosen = difference(wanted, seen);
  const added = newlyChosen.length || invoiced.length > dropped.length ? newlyChosen : wanted;
  const lines = [
    ...itemsIn(revision).filter((_, index) => !dropped.includes(services[index] ?? '')),
    ...itemsOf(offer)
      .filter(({_id}) => added.includes(_id))
      .map(service => newLine(revision, structuredClone(service))),
  ];
  keepItems(
    revision,
    lines.map((line, index) => ({...line, order: index + 1})),
  );
}

const textIn = (input: Input, key: string) => encodedText(input.textOr(key, null) ?? '');

/** Creates an item from an earlier one, or from a saved package, whose own price is what its sub-items don't cover. */
export function lineFrom(revision: Revision, saved: Input): Item {
  const price = saved.amount('price_per_unit', saved.amount('price', 0));
  const children = saved.list('base_services').map((part, index) =>
    newLine(revision, {
      order: index + 1,
      name: String(part.name ?? ''),
      description: cleanHtml(String(part.description ?? '')),
      quantity: Number(part.quantity) || 1,
      unit: String(part.unit ?? ''),
      price_per_unit: Number(part.price_per_unit) || 0,
    }),
  );
  const covered = children.reduce((sum, part) => sum + priceOf(part), 0);
  const untaxed = saved.texts('taxes_not_due');
  const summary = summaryOf(invoiceIn(revision).summary);
  const isDue = (id: TaxId) => summary[id].active && !untaxed.some(name => isSameName(name, taxName(summary[id])));
  return newLine(revision, {
    name: textIn(saved, 'name'),
    description: cleanHtml(textIn(saved, 'description').replaceAll('\\n', '\n')),
    quantity: saved.amount('quantity', 1),
    unit: saved.textOr('unit', '') ?? '',
    price_per_unit: Math.max(0, roundTo(price - covered, 6)),
    taxes: Object.fromEntries(TAX_IDS.map(id => [id, isDue(id)])),
    package_service_image: imageFromApp(saved.record('package_service_image')) as Item['package_service_image'],
    ...(children.length && {children}),
  });
}
