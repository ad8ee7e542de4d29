/*
 * Holds an item of a package and accepts partial updates. Values of the wrong type are filtered
 * out by the field rules, and `derive` then works out a missing price per unit.
 */
import {entityWith} from './base/entityWith';
import {derived, ownId, whenPresent, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';

const isText = (value: unknown) => typeof value === 'string';
const isNumber = (value: unknown) => typeof value === 'number';
/**
 * Accepts 2.5 and "2.5", but not null or a text that doesn't start with a number.
 */
const isAmount = (value: unknown) => !Number.isNaN(Number.parseFloat(String(value)));

const text = () => whenPresent<string>({only: isText});
/** Accepts a number, or a text that contains a number. */
const amount = () => whenPresent({only: isAmount, as: (value: number | string) => Number.parseFloat(String(value))});

/** An update can contain only the fields that have changed. */
export class NonRealmPackageService extends entityWith({
  id: ownId(),
  name: text(),
  order: whenTruthy<number>(),
  category: text(),
  description: text(),
  unit: text(),
  price: whenPresent<number>({only: isNumber}),
  quantity: amount(),
  pricePerUnit: amount(),
  taxable: whenPresent<boolean>({only: value => typeof value === 'boolean'}),
  packageServiceImage: derived<NonRealmCoverImage | null>(),
}) {
  protected relate(raw: RawRecord) {
    const image = readRaw<RawRecord | null>(raw, 'packageServiceImage');
    // A missing image changes nothing, while null removes the current one.
    if (image === undefined) return;
    this.packageServiceImage = image && NonRealmCoverImageManager.instance.createOrUpdateEntityNew(undefined, image);
  }

  /** Older items have no price per unit, so it's calculated here. */
  protected derive(raw: RawRecord) {
    const price = readRaw(raw, 'price');
    // A price per unit in the record wins over the calculation.
    if (!isNumber(price) || isAmount(readRaw(raw, 'pricePerUnit'))) return;
    const quantity = readRaw(raw, 'quantity');
    // A price of 100 for 4 gives 25. For 3 the remainder is 1, so the old value stays. A missing
    // quantity or 0 makes the remainder NaN, which also changes nothing.
    if (quantity === null) this.pricePerUnit = price as number;
    else if ((price as number) % Number(quantity) === 0) this.pricePerUnit = (price as number) / Number(quantity);
  }
}
