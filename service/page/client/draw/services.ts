import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import type {Draw} from './Drawing';
import {element} from './element';

/** What a client can choose from. */
export const services: Draw = ({content = {}}) =>
  element(
    'div',
    {className: 'services'},
    ...((content.items ?? []) as Item[]).map(({name, description, price, _id}) =>
      element(
        'div',
        {className: 'panel service', attributes: {'data-key': _id}},
        element('strong', {}, name),
        element('span', {className: 'money'}, money(price)),
        description && element('span', {className: 'quiet'}, description),
      ),
    ),
  );
