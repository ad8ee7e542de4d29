import {type Entry, kind} from '../storage/kind';
import type {Item} from './items';

/** Services that belong together and are sold as one. */
export type Package = Entry & {
  company_id?: string;
  order: number;
  title: string;
  description: string;
  quantity: number;
  unit: string;
  price_per_unit: number;
  base_price: number;
  total_price: number;
  taxable: boolean;
  base_services: Item[];
  base_services_count: number;
};

/** The packages that a company has saved to use them again. */
export const packages = kind<Package>('package', 'company_id');
