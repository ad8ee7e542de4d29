/*
 * Draws one line of an invoice with its picture, words and numbers. `invoiceItem` puts the parts
 * together and calls itself for sub-items, with `isPackage` set to false. The mode decides between
 * editable fields with buttons and plain facts. In edit mode, the picture, numbers, unit and taxes
 * of a column that is switched off are still drawn, but with the class `hidden-column`. Taps and
 * focus are reported through `sendToApp`, and the number fields share `hasJustMarked` during a
 * press.
 */
import {InvoiceHiddenTypes, ServiceItemUnit} from '../../../../constants/InvoiceEnums';
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import {quantityWords} from '../../../records/quantityWords';
import type {View} from '../../protocol';
import {croppedImageUrl} from './croppedImageUrl';
import {element} from './element';
import {icon} from './icons';
import type {Picture} from './image';
import {columnsOf, shownTaxes, summaryOf, type TaxReport, taxesOf} from './invoiceParts';
import type {RenderContext} from './RenderContext';
import {roundness} from './shownPart';
import {typedHtml, typedLine} from './typed';

/**
 * `fieldId` and `isHidden` only describe the column to the app and to the styles. A hidden field
 * is drawn and can still be typed in.
 */
type Field = {field: string; value: string; label: string; fieldId?: string; isHidden?: boolean; isNumber?: boolean};

/** A tap that doesn't select the block around the element. */
const tap = (work: () => void) => (event: Event) => {
  event.stopPropagation();
  work();
};

/**
 * One flag is enough for all number fields, because a press runs in a fixed order: `onmousedown`
 * clears it, a new focus sets it, and `onmouseup` reads it. A second press on a focused field
 * causes no new focus, so the flag stays false and the caret can be placed as usual.
 */
let hasJustMarked = false;

/** A press that focuses a number selects it. Safari would remove this selection at the end of the press. */
const keepMark = {
  onmousedown: () => {
    hasJustMarked = false;
  },
  onmouseup: (event: Event) => {
    if (hasJustMarked) event.preventDefault();
  },
};

function typedField({_id: blockId}: Item, context: RenderContext, {field, value, label, isNumber, ...about}: Field) {
  const typed = {blockId, field, value};
  const drawn =
    field === 'item_description'
      ? typedHtml(typed, context, label)
      : typedLine(typed, context, {ariaLabel: label, placeholder: label, ...(isNumber && {inputMode: 'decimal'})});
  const {fieldId = InvoiceHiddenTypes.None, isHidden: hidden = false} = about;
  // Replaces only the first underscore, so "item_price" becomes the class "item-price". A name
  // with two underscores would keep the second one.
  drawn.classList.add(field.replace('_', '-'));
  drawn.classList.toggle('hidden-column', hidden);
  if (context.mode === 'edit') {
    if (isNumber) Object.assign(drawn, keepMark);
    // Handlers are set as properties because `morph` copies those to the element that stays on the
    // page. For the same reason the handler uses `currentTarget`: `drawn` may be a newer element
    // that never got into the page.
    drawn.onfocus = ({currentTarget}) => {
      if (isNumber) {
        (currentTarget as HTMLInputElement).select();
        hasJustMarked = true;
      }
      context.sendToApp('edit_field', {fieldLabel: label, fieldId, hidden, blockId});
    };
  }
  return drawn;
}

/** Almost all item images are stored with a radius of 1, which nobody has chosen. */
const MIN_RADIUS = 6;

function picture({_id}: Item, {view, mode, sendToApp}: RenderContext) {
  const report = view.reports[_id];
  const image = report?.image as Picture | null;
  const {border_radius = 0} = (report?.styles ?? {}) as {border_radius?: number};
  // A stored radius of 1 or a missing one becomes 6, while 20 stays 20.
  const style = image ? {'border-radius': roundness(image, Math.max(MIN_RADIUS, border_radius))} : undefined;
  const isShown = columnsOf(view).show_image;
  // Outside of edit mode nothing is drawn without an image or with its column switched off. In
  // edit mode the button is always there, but sends another event if the column is off.
  if (mode !== 'edit')
    return isShown && image && element('img', {className: 'item-picture', src: croppedImageUrl(image), alt: '', style});
  const onclick = tap(() =>
    isShown ? sendToApp('service_image_clicked', {block: report}) : sendToApp('disabled_image_clicked'),
  );
  return element(
    'button',
    {className: `item-picture ${isShown ? '' : 'hidden-column'}`, ariaLabel: 'Item image', onclick, style},
    image ? element('img', {src: croppedImageUrl(image), alt: ''}) : icon('image-add'),
  );
}

/**
 * Built once, because the choices are the same for every item.
 */
const unitOptions = Object.entries(ServiceItemUnit).map(([label, value]) => ({label, value}));

function unit({_id: blockId, unit: selected}: Item, {view, sendToApp}: RenderContext) {
  const isHidden = !columnsOf(view).show_unit;
  const onclick = tap(() =>
    sendToApp('select_clicked', {
      blockId,
      onSelectedEventName: 'on_unit_selection',
      options: unitOptions,
      selected,
      isHidden,
    }),
  );
  return element('button', {className: isHidden ? 'unit hidden-column' : 'unit', onclick}, selected || 'Unit');
}

/**
 * The cast hides that this is undefined for an item without a report. `isDueOn` therefore needs a
 * report as soon as there is a tax to check.
 */
const taxesOnItem = ({_id}: Item, {reports}: View) => reports[_id]?.taxesOnItem as TaxReport[];

/**
 * Compares by `tax_id`, because the item has its own list of taxes. A tax that is in this list but
 * not active there doesn't count.
 */
const isDueOn = (item: Item, view: View, {tax_id}: TaxReport) =>
  taxesOnItem(item, view).some(tax => tax.tax_id === tax_id && tax.active);

function taxes(item: Item, {view, sendToApp}: RenderContext) {
  const summary = summaryOf(view);
  // Starts with the taxes that are active on the whole invoice. If there are none, the button is
  // left out. If there are some but none applies to this item, it says "No taxes".
  const active = taxesOf(summary).filter(tax => tax.active);
  if (!active.length) return false;
  const names = active
    .filter(tax => isDueOn(item, view, tax))
    .map(tax => {
      // `includes` compares objects, not their contents. This works because `taxesOf` returns the
      // same objects from the view each time; copies would mark every tax as hidden.
      const className = shownTaxes(view).includes(tax) ? '' : 'hidden-column';
      return element('span', {className}, tax.label || 'Tax');
    });
  const onclick = tap(() =>
    sendToApp('service_taxes_clicked', {
      blockId: item._id,
      taxesOnItem: taxesOnItem(item, view),
      invoiceSummaryBlock: summary,
    }),
  );
  return element('button', {className: 'item-taxes', onclick}, ...(names.length ? names : ['No taxes']));
}

function facts(item: Item, context: RenderContext, isPackage: boolean) {
  const {view} = context;
  const {show_quantity_and_price: showsPrice, show_unit: showsUnit} = columnsOf(view);
  // A tax that doesn't apply still gets a dash, so the marks keep the number and order of the
  // titles in `itemTitles`, which also come from `shownTaxes`.
  const due = (tax: TaxReport) =>
    isDueOn(item, view, tax)
      ? element('span', {className: 'item-tax', role: 'img', ariaLabel: `With ${tax.label || 'tax'}`}, icon('check'))
      : element('span', {className: 'item-tax'}, '–');
  return element(
    'div',
    {className: 'item-facts'},
    element('small', {}, quantityWords(item, {showsPrice, showsUnit})),
    ...(isPackage ? shownTaxes(view).map(due) : []),
  );
}

function numbers(item: Item, context: RenderContext) {
  const isHidden = !columnsOf(context.view).show_quantity_and_price;
  const about = {fieldId: InvoiceHiddenTypes.ServiceQuantityAndPrice, isHidden, isNumber: true};
  return element(
    'div',
    {className: 'item-numbers'},
    typedField(item, context, {...about, field: 'item_quantity', value: String(item.quantity), label: 'Quantity'}),
    '×',
    typedField(item, context, {...about, field: 'item_price', value: String(item.price_per_unit), label: 'Price'}),
    unit(item, context),
  );
}

function bin({_id: blockId, name: title}: Item, {sendToApp}: RenderContext, isPackage: boolean) {
  const onclick = tap(() => sendToApp('delete_service_item_clicked', {blockId, title, isPackage}));
  return element('button', {className: 'bin', ariaLabel: `Delete ${title || 'this item'}`, onclick}, icon('trash'));
}

function packageButtons(item: Item, context: RenderContext) {
  const {_id: blockId, name: packageName} = item;
  // The same event adds a whole item elsewhere. Here the type "service" and the id of this item
  // make it a sub-item.
  const onclick = tap(() => context.sendToApp('add_item_package_clicked', {blockId, type: 'service', packageName}));
  return element(
    'div',
    {className: 'item-buttons'},
    element('button', {className: 'action', onclick}, 'Add sub-item'),
    bin(item, context, true),
  );
}

export function invoiceItem(item: Item, context: RenderContext, isPackage = true): HTMLElement {
  const isEdited = context.mode === 'edit';
  const {children = []} = item;
  // `morph` finds the old element of this item by its "data-key". Without the key, deleting the
  // first of two items would turn its element into the second one, instead of keeping the second.
  const drawn = element(
    'div',
    {className: isPackage ? 'item' : 'item sub-item', attributes: {'data-key': `line ${item._id}`}},
    picture(item, context),
    element(
      'div',
      {className: 'item-words'},
      element(
        'div',
        {className: 'row'},
        typedField(item, context, {field: 'item_name', value: item.name, label: 'Name'}),
        isPackage ? element('span', {className: 'money'}, money(item.price)) : isEdited && bin(item, context, false),
      ),
      (isEdited || item.description) &&
        typedField(item, context, {
          field: 'item_description',
          value: item.description,
          label: 'Description',
          fieldId: InvoiceHiddenTypes.ServiceDescription,
        }),
      isEdited ? numbers(item, context) : facts(item, context, isPackage),
      isEdited && isPackage && taxes(item, context),
      ...children.map(child => invoiceItem(child, context, false)),
      isEdited && isPackage && packageButtons(item, context),
    ),
  );
  // Taps between the fields and buttons must not reach the block around the item either.
  if (isEdited) drawn.onclick = event => event.stopPropagation();
  return drawn;
}
