/*
 * Draws the titles above the items, with a second row for quantity and taxes if one of these
 * columns is shown.
 */
import type {View} from '../../protocol';
import {element} from './element';
import {columnsOf, shownTaxes} from './invoiceParts';

export const titleClass = (name: string, view: View) =>
  columnsOf(view).invoice_appearance === 'theme_color' ? `${name} colored` : name;

export function itemTitles(view: View) {
  const {show_quantity_and_price, show_unit} = columnsOf(view);
  // The price column decides first. If only the unit is shown, the title is "Quantity"; if neither
  // is, there is none.
  const quantity = show_quantity_and_price ? 'Quantity × price' : show_unit && 'Quantity';
  const taxes = shownTaxes(view).map(({label}) => element('span', {className: 'item-tax'}, label || 'Tax'));
  return element(
    'div',
    {className: titleClass('item-titles', view)},
    element('div', {className: 'row'}, element('span', {}, 'Item'), element('span', {}, 'Amount')),
    (quantity || taxes.length > 0) &&
      element('div', {className: 'item-facts'}, element('span', {}, quantity || ''), ...taxes),
  );
}
