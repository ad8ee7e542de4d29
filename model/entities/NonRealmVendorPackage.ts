/*
 * Models a priced package and the services in it. For the item editor it lays the package out as a
 * flat run of rows, with lookup objects beside it. A proposal combines these results with those of
 * its other packages.
 */
import {FILE} from '@/constants/AppConstants/FILE';
import {entityWith} from './base/entityWith';
import {always, many, ownId} from './base/fields';
import {byOrder} from './byOrder';
import {type ItemList, itemEntry} from './itemEntry';
import type {NonRealmPackageService} from './NonRealmPackageService';
import {NonRealmPackageServiceManager} from './NonRealmPackageServiceManager';

export class NonRealmVendorPackage extends entityWith({
  id: ownId(),
  order: always<number>(),
  title: always<string>(),
  description: always<string>(),
  unit: always<string>(),
  quantity: always<number>(),
  pricePerUnit: always<number>(),
  basePrice: always<number>(),
  totalPrice: always<number>(),
  taxable: always<boolean>(),
  baseServices: many<NonRealmPackageService>(() => NonRealmPackageServiceManager.instance),
}) {
  getNumberOfItems() {
    return this.baseServices?.length ?? 0;
  }

  /** The rows of this package in the item editor: its start, its items and its end. */
  getPackage(): ItemList & {packageObj: Record<string, Record<string, true>>} {
    // Sorting a copy keeps the stored order untouched.
    const items = [...(this.baseServices ?? [])].sort(byOrder);
    // The start and end rows enclose the items, so a package with two items gives four entries; an
    // empty one gives two.
    const entries = [
      itemEntry(FILE._PACKAGE, this),
      ...items.map(item => itemEntry(FILE._ITEM, item, this.id)),
      itemEntry(FILE._PACKAGE_END, {id: this.id}),
    ];
    // For package p with items a and b, packageObj is {p: {a: true, b: true}}.
    return {
      packageObj: {[this.id]: Object.fromEntries(items.map(({id}) => [id, true as const]))},
      keyObj: Object.fromEntries(entries),
      arrayObj: entries.map(([key]) => key),
    };
  }
}
