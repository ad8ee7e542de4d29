/*
 * Models a priced proposal made of packages and single items, with the totals as they were
 * received. The total price is normalised to a number, so "12.50" becomes 12.5 and null becomes 0.
 * When a record arrives, relate passes both raw lists to their managers and stores the resulting
 * entities. The counting methods and the editor list are computed from these two lists on each
 * call.
 */
import {FILE} from '@/constants/AppConstants/FILE';
import type {AmountType} from '@/stores/payables';
import {entityWith} from './base/entityWith';
import {always, derived, ownId} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {byOrder} from './byOrder';
import {type ItemList, itemEntry} from './itemEntry';
import type {NonRealmPackageService} from './NonRealmPackageService';
import {NonRealmPackageServiceManager} from './NonRealmPackageServiceManager';
import type {NonRealmVendorPackage} from './NonRealmVendorPackage';
import {NonRealmVendorPackageManager} from './NonRealmVendorPackageManager';

/** The server calculates all totals. */
export class NonRealmVendorProposal extends entityWith({
  id: ownId(),
  description: always<string>(),
  totalPrice: always({as: (total?: number | string | null) => Number.parseFloat(String(total)) || 0}),
  subTotal: always<number>(),
  /** A percentage when its type is "relative". */
  discount: always<number | null>(),
  discountType: always<AmountType>(),
  discountAbsolute: always<number>(),
  tax: always<number>(),
  taxTitle: always<string>(),
  taxType: always<AmountType>(),
  totalTax: always<number>(),
  primaryTaxTotal: always<number>(),
  hasSelectedTax: always<boolean>(),
  secondaryTax: always<number>(),
  secondaryTaxType: always<AmountType>(),
  secondaryTaxTotal: always<number>(),
  secondaryTaxTitle: always<string>(),
  supportSecondaryTax: always<boolean>(),
  svc: always<number>(),
  svcType: always<AmountType>(),
  totalSvc: always<number>(),
  vendorPackages: derived<NonRealmVendorPackage[]>({initially: []}),
  /** The items outside of packages. */
  packageServices: derived<NonRealmPackageService[]>({initially: []}),
}) {
  protected relate(raw: RawRecord) {
    // A record without one of the lists counts as having an empty one, so partial records don't
    // keep earlier packages or items.
    const packages = readRaw<RawRecord[]>(raw, 'vendorPackages') ?? [];
    const items = readRaw<RawRecord[]>(raw, 'packageServices') ?? [];
    this.vendorPackages = NonRealmVendorPackageManager.instance.createOrUpdateEntitiesNew(packages);
    this.packageServices = NonRealmPackageServiceManager.instance.createOrUpdateEntitiesNew(items);
  }

  getNumberOfPackages() {
    return this.vendorPackages.length;
  }

  getNumberOfItems() {
    // Counts the single items; those inside packages are left to getTotalNumberOfItems.
    return this.packageServices.length;
  }

  getTotalNumberOfItems() {
    // The sum starts with the single items: two of them and packages with three and one give 6.
    return this.vendorPackages.reduce((sum, each) => sum + each.getNumberOfItems(), this.getNumberOfItems());
  }

  getServiceAtPosition(position: number): NonRealmPackageService | undefined {
    // The position refers to the sorted single items, starting at 0. Past the end the result is
    // undefined.
    return [...this.packageServices].sort(byOrder)[position];
  }

  /** The item editor's list: every package with its items, then the single items. */
  getServicesForUi(): ItemList & {hierarchyObj: {singleItems: Record<string, true>; packages: PackageItems}} {
    // Both lists are copied before sorting, because sort would otherwise reorder the stored ones.
    const packages = [...this.vendorPackages].sort(byOrder).map(each => each.getPackage());
    const items = [...this.packageServices].sort(byOrder);
    // Single items are passed without a package id, unlike those that a package lists.
    const entries = items.map(item => itemEntry(FILE._ITEM, item));
    // All three parts come from the same sorted lists, so the keys in arrayObj have their rows in
    // keyObj. The empty first argument of Object.assign keeps the packages' own objects unchanged
    // and also covers a proposal without packages.
    return {
      keyObj: Object.assign({}, ...packages.map(({keyObj}) => keyObj), Object.fromEntries(entries)),
      arrayObj: [...packages.flatMap(({arrayObj}) => arrayObj), ...entries.map(([key]) => key)],
      hierarchyObj: {
        singleItems: Object.fromEntries(items.map(({id}) => [id, true as const])),
        packages: Object.assign({}, ...packages.map(({packageObj}) => packageObj)),
      },
    };
  }

  hasDiscount(): AmountType | 'none' {
    // A discount of 0 or null counts as none, even if a type is set.
    return this.discount ? this.discountType : 'none';
  }
}

/**
 * Maps a package id to the ids of its items, with true as a mere marker.
 */
type PackageItems = Record<string, Record<string, true>>;
