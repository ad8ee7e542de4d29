import type {Item} from './items';
import {unitMoney} from './money';
import {roundToCents} from './pricing';
import type {Block} from './smartFiles';

/** The price of one unit, including the items inside it. */
export const unitPrice = ({price_per_unit, children = []}: Item): number =>
  children.reduce((sum, child) => sum + roundToCents(child.quantity * unitPrice(child)), price_per_unit);

/** "120 × $6.20", and with its unit "2 hours × $300.00". */
export function quantityWords(item: Item, {showsUnit = false, showsPrice = true} = {}) {
  const {quantity, unit} = item;
  const unitWord = showsUnit && unit ? ` ${unit}${quantity === 1 ? '' : 's'}` : '';
  if (showsPrice) return `${quantity}${unitWord} × ${unitMoney(unitPrice(item))}`;
  return unitWord && `${quantity}${unitWord}`;
}

/** Empty if the quantity is 1, or if the invoice doesn't show quantities either. */
export function offeredQuantity(service: Item, blocks: Block[]) {
  const {show_quantity_and_price = true, show_unit} = blocks.find(({type}) => type === 'services_block')?.styles ?? {};
  const shown = {showsUnit: show_unit === true, showsPrice: show_quantity_and_price !== false};
  return service.quantity === 1 ? '' : quantityWords(service, shown);
}
