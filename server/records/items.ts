import {idOf} from '../storage/ids';
import type {Image} from './images';

export type Item = {
  _id: string;
  order: number;
  name: string;
  category: string | null;
  description: string;
  quantity: number;
  unit: string;
  price_per_unit: number;
  price: number;
  taxable: boolean;
  package_service_image?: Image | null;
  /** The items of a package. Only invoices of smart files have them. */
  children?: Item[];
  /** By the tax's id. If this is missing, `taxable` counts for all taxes. */
  taxes?: Record<string, boolean>;
  styles?: Record<string, unknown>;
};

type Given = Partial<Item> & Pick<Item, 'name' | 'price_per_unit'>;

export const newItem = ({name, price_per_unit, quantity = 1, ...given}: Given): Item => ({
  _id: idOf(`item ${name}`),
  order: 1,
  name,
  category: null,
  description: '',
  quantity,
  unit: '',
  price_per_unit,
  price: price_per_unit * quantity,
  taxable: false,
  ...given,
});

export const totalOf = (items: Item[]) => items.reduce((sum, {price}) => sum + price, 0);
