import type {Item} from './items';
import {money, unitMoney} from './money';
import type {Package} from './packages';
import type {PriceSheet} from './pricing';

export type PriceRow = {name: string; detail?: string; value: string};

const lines = (...texts: string[]) => texts.filter(text => text.trim()).join('\n');

/** "2 × $300.00 per hour"; nothing for one thing whose price stands beside it. */
const quantityWords = ({quantity, unit, price_per_unit}: Item | Package) =>
  quantity === 1 && !unit ? '' : `${quantity} × ${unitMoney(price_per_unit)}${unit && ` per ${unit}`}`;

/** An item of a package has no column for its price. */
function packedItem(item: Item) {
  const price = quantityWords(item) || (item.price ? money(item.price) : '');
  const words = [[item.name, price].filter(Boolean).join(', '), item.description].filter(Boolean).join(' – ');
  return words && `• ${words}`;
}

/** All that a classic file's list of prices says, each detail on a line of its own. */
export const classicPriceRows = (sheet: PriceSheet): PriceRow[] => [
  ...sheet.vendor_packages.map(held => ({
    name: held.title,
    detail: lines(held.description, quantityWords(held), ...held.base_services.map(packedItem)),
    value: money(held.total_price),
  })),
  ...sheet.package_services.map(item => ({
    name: item.name,
    detail: lines(item.description, quantityWords(item)),
    value: money(item.price),
  })),
  ...(sheet.discount_absolute ? [{name: 'Discount', value: `−${money(sheet.discount_absolute)}`}] : []),
  ...(sheet.total_tax ? [{name: 'Tax', value: money(sheet.total_tax)}] : []),
  {name: 'Total', value: money(sheet.total_price)},
];
