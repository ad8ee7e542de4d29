/*
 * Adds the discount rules to the shared grand total logic: it turns an entry into an amount,
 * checks it against the total, and saves or removes it through `payables`.
 */
import {computed, makeObservable} from 'mobx';
import {BaseGrandTotalStore} from './BaseGrandTotalStore';
import {type Amount, payables} from './payables';

export class DiscountStore extends BaseGrandTotalStore {
  readonly analyticsPage = 'discount';
  readonly _updatePropName = 'discount';
  readonly _updateEventName = 'as_grandtotal_changes_discount';

  constructor() {
    super();
    // MobX doesn't allow `makeAutoObservable` in a subclass, so new computed members must be
    // listed here.
    makeObservable(this, {afterDiscount: computed, error: computed});
  }

  get afterDiscount() {
    return this.totalPrice - Number(this.valueAbsolute);
  }

  get error() {
    if (!(this.afterDiscount < 0)) return false;
    return this.isRelative ? 'Must be 100% or lower' : 'Must be less than subtotal';
  }

  _calculateValueAbsolute(entry: Amount) {
    // With a total of 200, an entry of 15 gives 30 if relative and stays 15 if absolute.
    return this.isRelative ? (this.totalPrice * Number(entry)) / 100 : entry;
  }

  save() {
    const {fileId, value, type} = this;
    this._update(payables().updateDiscount(fileId, {discount: value, discountType: type}), type);
  }

  remove() {
    this._update(payables().updateDiscount(this.fileId, {discount: null, discountType: 'absolute'}), 'empty');
  }
}
