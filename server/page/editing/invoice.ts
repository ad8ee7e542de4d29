/*
 * Turns a member's edits of an invoice into changes of the revision. Commands handle choices such
 * as taxes, units and billing, and writers handle typed text. Changes to items go through the
 * helpers for invoice lines, which rebuild and sort the list, while the summary, header and charge
 * get a new `content` object that keeps their other fields. Input is checked while it is read, and
 * a command whose block is missing changes nothing.
 */
import {isEqual, pick} from 'es-toolkit';
import {ServiceItemUnit} from '@/constants/InvoiceEnums';
import {filterAmountInput, parseAmount} from '@/core/common/parseAmount';
import {cleanHtml} from '../../http/cleanHtml';
import {badRequest, conflict} from '../../http/HttpError';
import {Input} from '../../http/Input';
import {
  bill,
  changeOffers,
  type InvoiceSummary,
  invoiceIn,
  summaryOf,
  TAX_IDS,
  type Tax,
  type TaxId,
} from '../../records/invoices';
import type {Item} from '../../records/items';
import {projects} from '../../records/projects';
import type {Revision} from '../../records/smartFiles';
import {imageFromApp, mergeStyles} from './changes';
import type {Edit, EditCommand, EditCommands} from './Edit';
import {newName} from './encodedText';
import {addLine, changeItem, itemsIn, keepItems, lineFrom, newLine, taxesOf} from './invoiceLines';
import {isDirtyFlow, selects, updated} from './replies';
import {deletePayment} from './schedule';
import type {Writers} from './typing';

const MEASURES = ['relative', 'absolute'] as const;
const MAX_TAX_LENGTH = 12;

/**
 * Label, type and active state fall back to `held`, but a missing or empty value becomes null. The
 * label is cut in either case: "Value added tax" is stored as "Value added ".
 */
function taxFrom(sent: Input, held: Tax): Tax {
  return {
    label: (sent.textOr('label', null) ?? held.label).slice(0, MAX_TAX_LENGTH),
    type: sent.has('type') && sent.all.type !== null ? sent.oneOf('type', MEASURES) : held.type,
    value: sent.textOr('value', null) ? sent.amount('value') : null,
    active: sent.flag('active', held.active),
  };
}

/** A new tax applies to all items, and to the services that a client may add again. */
function startTax(revision: Revision, id: TaxId) {
  // `taxesOf` writes out a flag for each tax id, so the other taxes of the item stay as they were.
  const withTax = (item: Item) => ({...item, taxes: {...taxesOf(item), [id]: true}});
  keepItems(revision, itemsIn(revision).map(withTax));
  // A service without `taxes` can stay as it is, because `newLine` gives it the active taxes of
  // the invoice once it is chosen. Stored `taxes` would override those, so they need the new flag
  // here.
  changeOffers(revision, service => (service.taxes ? withTax(service) : service));
}

/** Only the parts that the member has changed (`places`): a colleague may have changed the others. */
function changedSummary(input: Input) {
  // The second segment of a place names the part: "invoice_summary.discount" picks `discount`. A
  // path to one field of a tax picks that whole tax. Without `places`, the whole summary counts as
  // changed.
  const summary = input.within('block').within('invoice_summary');
  const parts = input.texts('places').map(place => place.split('.')[1]);
  return input.has('places') ? new Input(pick(summary.all, parts)) : summary;
}

/**
 * Renaming an active tax doesn't count as adding one, since its `active` field must be among the
 * changed places too.
 */
const isAdded = (input: Input, id: TaxId) =>
  input.texts('places').includes(`invoice_summary.${id}.active`) &&
  input.within('block').within('invoice_summary').within(id).flag('active');

/** A colleague may have used this place in the meantime. */
function placeFor(added: Tax, id: TaxId, held: InvoiceSummary) {
  // An equal tax in this place means that the same addition has arrived before, so it isn't added
  // a second time.
  if (!held[id].active || isEqual(held[id], added)) return id;
  const free = TAX_IDS.find(one => !held[one].active);
  if (!free) throw conflict('This invoice already has three taxes.');
  return free;
}

const updateSummary: EditCommand = ({revision, input}) => {
  const {summary: block} = invoiceIn(revision);
  if (!block) return updated;
  const held = summaryOf(block);
  const sent = changedSummary(input);
  // `held` keeps the earlier state, which the steps below need to tell whether a tax was active
  // before.
  const summary: InvoiceSummary = {...held};
  if (sent.has('discount')) summary.discount = sent.textOr('discount', null) ? sent.amount('discount') : null;
  if (sent.has('discount_type')) {
    summary.discount_type = sent.all.discount_type === null ? null : sent.oneOf('discount_type', MEASURES);
  }
  // These two rules also run if just one of the fields was sent: an absolute discount of 250 that
  // is switched to relative becomes 100, and a relative one without a number becomes 0.
  if (!summary.discount_type) summary.discount = null;
  if (summary.discount_type === 'relative') summary.discount = Math.min(100, summary.discount ?? 0);
  for (const id of TAX_IDS) {
    if (!sent.has(id)) continue;
    const place = isAdded(input, id) ? placeFor(taxFrom(sent.within(id), held[id]), id, held) : id;
    // The tax is read again here because the fields that weren't sent must come from the place
    // where it ends up, which may differ from `id`.
    summary[place] = taxFrom(sent.within(id), held[place]);
    // Only a tax that was off before is spread to the items. Otherwise, each edit of its label or
    // value would undo the exceptions set on single items.
    if (summary[place].active && !held[place].active) startTax(revision, place);
  }
  block.content = {...block.content, invoice_summary: summary};
  return updated;
};

/**
 * The keys of this table are the settings that a request may write. Each function reads and checks
 * the value for its key.
 */
const CHARGE_SETTINGS: Record<string, (input: Input) => unknown> = {
  allow_autopay: input => input.flag('value'),
  allow_gratuity: input => input.flag('value'),
  payment_method_types(input) {
    const types = input.texts('value');
    // An empty list is refused as well, so at least one way to pay remains.
    const isKnown = types.length > 0 && types.every(type => ['credit_card', 'bank_account'].includes(type));
    if (!isKnown) throw badRequest('Clients pay by card, by bank transfer or by both.');
    return types;
  },
};

const updateCharge: EditCommand = ({revision, input}) => {
  const {charge} = invoiceIn(revision);
  const key = input.text('key');
  // `hasOwn` keeps inherited names such as "toString" from passing as settings. An unknown key
  // changes nothing, but gets the same reply.
  if (charge && Object.hasOwn(CHARGE_SETTINGS, key)) {
    charge.content = {...charge.content, [key]: CHARGE_SETTINGS[key](input)};
  }
  return updated;
};

const updateContact: EditCommand = ({revision, records, file, input}) => {
  const id = input.text('userId');
  // Without a project, or if the id isn't among its members, the contact stays the same.
  const isMember = records.get(projects, file.workspace_id ?? undefined)?.member_ids.includes(id);
  if (isMember) bill(revision, id);
  return updated;
};

const mergeSentStyles =
  (part: 'header' | 'services'): EditCommand =>
  ({revision, input}) => {
    const block = invoiceIn(revision)[part];
    if (block) block.styles = mergeStyles(block.styles, input.within('block').record('styles'));
    return updated;
  };

export const invoiceCommands: EditCommands = {
  update_invoice_header_block: mergeSentStyles('header'),
  update_invoice_appearance_columns_block: mergeSentStyles('services'),
  update_invoice_appearance_summary_block: updateSummary,
  update_charge_block: updateCharge,
  update_contact: updateContact,

  // The services block may be on another page, so the edit moves to that page before the block is
  // selected.
  go_to_invoice_display: edit => {
    const {services} = invoiceIn(edit.revision);
    if (!services) return undefined;
    edit.page_id = services.page_id;
    return selects(services.block_id);
  },

  on_update_tax: ({revision, input}) => {
    const id = input.oneOf('taxId', TAX_IDS);
    const isDue = input.flag('value');
    changeItem(revision, input.text('blockId'), item => ({...item, taxes: {...taxesOf(item), [id]: isDue}}));
    return isDirtyFlow;
  },
  // Setting the number is enough, because `changeItem` sorts the items and sub-items again. With
  // the orders 1, 2 and 3, giving the last item 1.5 puts it second.
  on_reorder_item: ({revision, input}) => {
    const order = input.number('order');
    changeItem(revision, input.text('blockId'), item => ({...item, order}));
    return isDirtyFlow;
  },
  on_unit_selection: ({revision, input}) => {
    const unit = input.within('unit').oneOf('value', Object.values(ServiceItemUnit));
    changeItem(revision, input.text('blockId'), item => ({...item, unit}));
    return isDirtyFlow;
  },
  // If `blockId` is the id of an item at the top level, the line becomes its sub-item. Otherwise
  // it goes to the end of the invoice.
  invoice_services_create_new: ({revision, input}) => {
    addLine(revision, input.text('blockId'), newLine(revision, {name: newName(input.textOr('name', ''))}));
    return isDirtyFlow;
  },
  invoice_services_create_from_existing: ({revision, input}) => {
    addLine(revision, input.text('blockId'), lineFrom(revision, input.within('item')));
    return isDirtyFlow;
  },

  // A condition that is false spreads nothing, so styles or an image that weren't sent stay as
  // they are.
  update_service_image: ({revision, input}) => {
    const sent = input.within('block');
    changeItem(revision, sent.text('block_id'), item => ({
      ...item,
      ...(sent.has('styles') && {styles: mergeStyles(item.styles, sent.record('styles'))}),
      ...(sent.has('image') && {
        package_service_image: imageFromApp(sent.record('image')) as Item['package_service_image'],
      }),
    }));
    return updated;
  },
};

/** Returns false if the id belongs to neither a payment nor an item. */
export function deleteInvoicePart({revision}: Edit, id: string) {
  if (deletePayment(revision, id)) return true;
  const items = itemsIn(revision);
  const isLine = items.some(({_id, children = []}) => _id === id || children.some(child => child._id === id));
  // Returning undefined makes `changeItem` remove the item, along with its sub-items.
  if (isLine) changeItem(revision, id, () => undefined);
  return isLine;
}

/** The first number of a text, grouped as prices are: "Rs.1,200", "CHF 1'200.50", "1 200,50 €". */
const WRITTEN_NUMBER = /(?:-\p{Sc}?)?(?:(?<!\p{L})[.,])?\d(?:[.,'’]?\d|\s\d{3}(?!\d))*/u;

/** Without a number, the result is 0. */
function typedNumber(text: string) {
  // In "Rs.1,200" the dot follows a letter, so the match starts at the 1 and the dot isn't read as
  // a decimal point.
  const [written = ''] = text.replace('−', '-').match(WRITTEN_NUMBER) ?? [];
  const amount = filterAmountInput(written);
  // The whole text is tried first, then the number found in it, and `parseFloat` last. Anything
  // below 0 becomes 0.
  return Math.max(0, parseAmount(text) ?? parseAmount(amount) ?? (Number.parseFloat(amount) || 0));
}

/**
 * `change` returns just the fields that the text affects, and the rest of the item is kept. The id
 * may also belong to a sub-item.
 */
const itemWriter =
  (change: (value: string) => Partial<Item>): Writers[string] =>
  ({revision}, id, value) =>
    changeItem(revision, id, item => ({...item, ...change(value)}));

/**
 * The id is ignored, because the header is looked up in the revision itself.
 */
const headerWriter =
  (key: string): Writers[string] =>
  ({revision}, _, value) => {
    const {header} = invoiceIn(revision);
    if (header) header.content = {...header.content, [key]: value};
  };

export const invoiceWriters: Writers = {
  item_name: itemWriter(name => ({name})),
  item_description: itemWriter(description => ({description: cleanHtml(description)})),
  item_quantity: itemWriter(quantity => ({quantity: typedNumber(quantity)})),
  item_price: itemWriter(price => ({price_per_unit: typedNumber(price)})),
  invoice_title: headerWriter('title'),
  invoice_po: headerWriter('po'),
};
