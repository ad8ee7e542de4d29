import type {Item} from './items';
import {money, unitMoney} from './money';
import type {Package} from './packages';
import type {PriceSheet} from './pricing';

export type PriceRow = {name: string; detail?: string; value: string};

const lines = (...texts: string[]) => texts.filter(text => text.trim()).join('\n');

/** Such as "2 × $300.00 per hour"; empty for a single item without a unit, whose price is in the next column. */
const quantityWords = ({quantity, unit, price_per_unit}: Item | Package) =>
  quantity === 1 && !unit ? '' : `${quantity} × ${unitMoney(price_per_unit)}${unit && ` per ${unit}`}`;

/** A package's items are listed in its description, so their price is part of the text. */
function packedItem(item: Item) {
  const price = quantityWords(item) || (item.price ? money(item.price) : '');
  const words = [[item.name, price].filter(Boolean).join(', '), item.description].filter(Boolean).join(' – ');
  return words && `• ${words}`;
}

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
