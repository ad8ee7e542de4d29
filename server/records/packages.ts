/*
 * Describes a company's package, with its items held inside the record.
 */
import {type Entry, kind} from '../storage/kind';
import type {Item} from './items';

export type Package = Entry & {
  company_id?: string;
  order: number;
  title: string;
  description: string;
  quantity: number;
  unit: string;
  price_per_unit: number;
  base_price: number;
  /**
   * `priced` adds up this stored sum as it is, without deriving it from `quantity` and
   * `price_per_unit`.
   */
  total_price: number;
  taxable: boolean;
  base_services: Item[];
  base_services_count: number;
};

export const packages = kind<Package>('package', 'company_id');
