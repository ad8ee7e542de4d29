/*
 * Draws a panel for each service on offer, with its price and, if there are any, its quantity and
 * description.
 */
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import {offeredQuantity} from '../../../records/quantityWords';
import {element} from './element';
import type {BlockRenderer} from './RenderContext';

export const services: BlockRenderer = ({content = {}}, {view}) =>
  element(
    'div',
    {className: 'services'},
    ...((content.items ?? []) as Item[]).map(item => {
      // The panel's key is the item's id, since the items aren't blocks and get no key from
      // `renderBlock`.
      const {name, description, price, _id} = item;
      // All blocks of the view are passed along, because the item alone isn't enough to word the
      // quantity.
      const quantity = offeredQuantity(item, view.blocks);
      return element(
        'div',
        {className: 'panel service', attributes: {'data-key': _id}},
        element('strong', {}, name),
        element('span', {className: 'money'}, money(price)),
        quantity && element('span', {className: 'quiet'}, quantity),
        description && element('span', {className: 'quiet'}, description),
      );
    }),
  );
