/*
 * Draws the blocks of an invoice: its header, items, summary and next payment. `invoiceRenderers`
 * maps block types to render functions, and the container hands its children back to
 * `renderBlocks`. The renderers take their block and a shared context, read prepared values from
 * `view.reports` and build new elements. In edit mode, taps change nothing here but send a named
 * event with its data to the app. The summary and the item columns both come from the report of
 * the services block, so that block has to be in the view.
 */
import type {Item} from '../../../records/items';
import {money, printableAmount} from '../../../records/money';
import type {Block} from '../../../records/smartFiles';
import {element} from './element';
import {frameOf} from './frame';
import {invoiceItem} from './invoiceItem';
import {summaryOf, taxesOf} from './invoiceParts';
import {itemTitles, titleClass} from './itemTitles';
import {dueInWords} from './payForm';
import {paymentsFor} from './payments';
import type {BlockRenderer, RenderContext} from './RenderContext';
import {renderBlocks} from './renderBlocks';
import {row} from './row';
import {schedule} from './schedule';
import {typedLine} from './typed';

const header: BlockRenderer = ({block_id, content = {}}, context) => {
  const {styles, billToName} = context.view.reports[block_id] as {
    styles: {show_title: boolean; show_po: boolean; show_bill_to: boolean};
    billToName: string;
  };
  // A missing title or PO number becomes an empty string. Without `??`, `String` would turn null
  // into the word "null".
  const typed = (field: string, value: unknown) => ({blockId: block_id, field, value: String(value ?? '')});
  return element(
    'header',
    {className: 'invoice-header'},
    styles.show_title &&
      element(
        'h2',
        {},
        typedLine(typed('invoice_title', content.title), context, {
          ariaLabel: 'Invoice title',
          placeholder: 'Invoice',
        }),
      ),
    styles.show_po &&
      element(
        'label',
        {className: 'row'},
        'PO number',
        typedLine(typed('invoice_po', content.po), context, {ariaLabel: 'PO number', placeholder: 'None'}),
      ),
    styles.show_bill_to && (billToName || context.mode === 'edit') && row('Billed to', billToName || 'No client yet'),
  );
};

const services: BlockRenderer = ({block_id: blockId, content = {}}, context) => {
  const {mode, sendToApp, view} = context;
  const items = (content.items ?? []) as Item[];
  // Calls itself for sub-items, so the app gets the same tree that the page shows. Items need an
  // entry in `view.reports`, because the price is read from it without a check.
  const orderOf = ({_id, name, order, children = []}: Item): object => ({
    block_id: _id,
    title: name,
    price: printableAmount(Number(view.reports[_id].price)),
    order,
    children: children.map(orderOf),
  });
  // The data is built while rendering, not at the tap, so the app gets the items as they were last
  // drawn. Without `stopPropagation`, the tap would also reach the handlers of the elements around
  // the button.
  const tap = (eventName: string, data: object) => (event: Event) => {
    event.stopPropagation();
    sendToApp(eventName, data);
  };
  // In edit mode a button replaces the column titles. It has no handler of its own, so a tap on it
  // bubbles up to the elements around it.
  return element(
    'div',
    {className: 'items'},
    mode === 'edit'
      ? element(
          'button',
          {className: titleClass('columns-button', context.view)},
          'Items',
          element('small', {}, 'Show or hide'),
        )
      : items.length > 0 && itemTitles(context.view),
    ...items.map(item => invoiceItem(item, context)),
    mode === 'edit' &&
      element(
        'div',
        {className: 'row'},
        element(
          'button',
          {className: 'action', onclick: tap('add_item_package_clicked', {blockId, type: 'package', packageName: ''})},
          'Add item or package',
        ),
        items.length > 1 &&
          element(
            'button',
            {className: 'action', onclick: tap('reorder_items_clicked', {items: items.map(orderOf)})},
            'Reorder',
          ),
      ),
  );
};

/**
 * A relative 10 gives ", 10%", and a relative null gives ", 0%". Any other type adds nothing to
 * the label.
 */
const percent = (type: string | null, value: number | null) => (type === 'relative' ? `, ${value ?? 0}%` : '');

function summaryLine({mode, sendToApp}: RenderContext, name: string, value: string, eventName: string, data: object) {
  const drawn = row(name, value, 'quiet');
  if (mode !== 'edit') return drawn;
  const onclick = (event: Event) => {
    event.stopPropagation();
    sendToApp(eventName, data);
  };
  return element('button', {className: 'line', onclick}, drawn);
}

/**
 * Ignores its own block. The numbers come from the report of the services block, and the events
 * carry that summary report as `block`.
 */
const summary: BlockRenderer = (_, context) => {
  const block = summaryOf(context.view);
  const {sub_total, discount, discount_type, discount_absolute, grand_total, total_tax} = block.invoice_summary;
  const taxes = taxesOf(block);
  // With one of the three taxes active, edit mode draws its line and "Add tax". With all three
  // active, "Add tax" is gone.
  const active = taxes.filter(tax => tax.active);
  const isEdited = context.mode === 'edit';
  // Outside of edit mode, the subtotal is drawn only if a discount or a tax is above 0.
  const hasLines = isEdited || discount_absolute > 0 || total_tax > 0;
  return element(
    'div',
    {className: 'lines'},
    hasLines && row('Subtotal', money(sub_total)),
    discount_type
      ? summaryLine(
          context,
          `Discount${percent(discount_type, discount)}`,
          `−${money(discount_absolute)}`,
          'edit_discount',
          {block},
        )
      : isEdited && summaryLine(context, 'Add discount', '', 'add_discount', {block}),
    ...active.map(tax =>
      summaryLine(context, `${tax.label || 'Tax'}${percent(tax.type, tax.value)}`, money(tax.amount), 'edit_tax', {
        block,
        selectedTax: tax,
      }),
    ),
    isEdited && active.length < taxes.length && summaryLine(context, 'Add tax', '', 'add_tax', {block}),
    row('Total', money(grand_total), 'total'),
  );
};

const isOpenChoice = ({type, chosen_on}: Block) => type === 'services_selection_block' && !chosen_on;

/**
 * A new payment type needs an entry here, or `join` would put an empty word into the sentence
 * about how clients pay.
 */
const METHODS: Record<string, string> = {credit_card: 'card', bank_account: 'bank transfer'};

/** Shows where the client will pay. Clients themselves see `payForm` instead. */
const charge: BlockRenderer = (block, {view, mode, sendToApp}) => {
  const {chargeBlock} = view.reports[block.block_id] as {chargeBlock: {payment_method_types: string[]}};
  const {due, currency} = paymentsFor(view, block);
  // The sum stays open while the payment block has no children and a services selection has no
  // `chosen_on`. This goes before a known amount: "$TBD" then replaces the sum, but the words
  // about `due` stay.
  const isToBeChosen = mode === 'edit' && !block.children.length && view.blocks.some(isOpenChoice);
  const ask = (event: Event) => {
    event.stopPropagation();
    sendToApp('pay_block_tbd_clicked');
  };
  return element(
    'div',
    {className: 'pay next-payment'},
    due
      ? element('p', {className: 'quiet'}, 'Next payment: ', ...dueInWords(due))
      : element('p', {className: 'quiet'}, isToBeChosen ? 'Next payment' : 'Nothing is due right now.'),
    isToBeChosen
      ? element('button', {className: 'sum', onclick: ask}, '$TBD')
      : due && element('p', {className: 'sum'}, money(due.amount, currency)),
    element('small', {}, `Clients pay by ${chargeBlock.payment_method_types.map(type => METHODS[type]).join(' or ')}`),
  );
};

export const invoiceRenderers: Record<string, BlockRenderer> = {
  invoice_container_block: (block, context) =>
    element('section', {style: frameOf(block, context)}, ...renderBlocks(block.children, context)),
  invoice_header_block: header,
  services_block: services,
  invoice_summary_block: summary,
  payment_schedule_block: schedule,
  recurring_schedule_block: schedule,
  charge_container_block: charge,
};
