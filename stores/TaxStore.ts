/*
 * Supplies the tax part of a grand total: the amount is calculated by `payables()`, and saving and
 * removing share one update call, where removing sends a tax of 0.
 */
import {BaseGrandTotalStore} from './BaseGrandTotalStore';
import {type Amount, payables} from './payables';

/** Only the server knows which items are taxed, so the server calculates the tax. */
export class TaxStore extends BaseGrandTotalStore {
  readonly analyticsPage = 'tax';
  readonly _updatePropName = 'tax';
  readonly _updateEventName = 'as_grandtotal_changes_tax';
  readonly error = false;

  _calculateValueAbsolute(entry: Amount) {
    return payables().calculateTax(this.fileId, entry, this.type);
  }

  save() {
    const {fileId, value, type} = this;
    this._update(payables().updateTax(fileId, {tax: value, taxType: type}), type);
  }

  remove() {
    const {fileId, type} = this;
    // The request still carries the current type, and 'empty' goes only to `_update`.
    this._update(payables().updateTax(fileId, {tax: 0, taxType: type}), 'empty');
  }
}
