import {action, computed, makeObservable, observable} from 'mobx';
import {parseAmount, parsePercentage} from '@/core/common/parseAmount';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {closeScreen, type ScreenOrder} from './closeScreen';
import type {Amount, AmountType} from './payables';

type Entry = Amount | null | undefined;

/** The member enters a percentage or an amount, and the editor shows the resulting money. */
export abstract class BaseGrandTotalStore {
  abstract readonly analyticsPage: string;
  abstract readonly _updatePropName: string;
  abstract readonly _updateEventName: string;

  componentId?: string = undefined;
  dismissType?: ScreenOrder = undefined;

  fileId = '';
  totalPrice = 0;
  type: AmountType = 'absolute';
  /** The file already has this discount or tax, so the member can remove it. */
  showTrash = false;
  defaultValue: Amount = '';
  value: Amount = 0;
  /** The resulting money, or an empty text while nothing is entered. */
  valueAbsolute: Amount = 0;
  /** `valueAbsolute` was calculated from the entry. Until then it is 0. */
  isCalculated = false;

  /** It is read again when the member switches between percentage and amount. */
  private entry: Entry = undefined;
  private readonly calculations = new LatestRequest();

  constructor() {
    makeObservable(this, {
      totalPrice: observable,
      type: observable,
      showTrash: observable,
      defaultValue: observable,
      value: observable,
      valueAbsolute: observable,
      isCalculated: observable,
      isRelative: computed,
      setTotalPrice: action,
      setType: action,
      setShowTrash: action,
      setDefaultValue: action,
      setValue: action,
      setValueAbsolute: action,
    });
  }

  abstract _calculateValueAbsolute(entry: Amount): Amount | Promise<Amount>;

  get isRelative() {
    return this.type === 'relative';
  }

  setComponentId(id: string) {
    this.componentId = id;
  }

  setDismissType(type: ScreenOrder) {
    this.dismissType = type;
  }

  setFileId(id: string) {
    this.fileId = id;
  }

  setTotalPrice(amount: number) {
    this.totalPrice = amount;
  }

  setType(type: AmountType) {
    this.type = type;
    this.value = this.read() || 0;
  }

  async setTypeWrapper(type: AmountType, skipRecalculation = false) {
    this.setType(type);
    if (!skipRecalculation) await this.calculate(this.value);
  }

  setShowTrash(isShown: boolean) {
    this.showTrash = isShown;
  }

  setDefaultValue(entry: Entry) {
    this.defaultValue = entry || '';
  }

  setDefaultValueWrapper(entry: Entry) {
    this.setDefaultValue(entry);
    this.setValue(entry);
  }

  /** An invalid or negative number becomes an empty text. */
  private read() {
    if (typeof this.entry !== 'string') return this.entry;
    const amount = (this.isRelative ? parsePercentage : parseAmount)(this.entry) ?? -1;
    return amount < 0 ? '' : String(amount);
  }

  setValue(entry: Entry) {
    this.entry = entry;
    const amount = this.read();
    this.value = amount || 0;
    void this.calculate(amount);
  }

  /** Also makes sure that the results of running calculations are ignored. */
  setValueAbsolute(amount: Amount, isCalculated = false) {
    this.calculations.invalidate();
    this.valueAbsolute = amount;
    this.isCalculated = isCalculated;
  }

  dismissWrapper() {
    void closeScreen(this.dismissType, this.componentId);
    this.setValueAbsolute(0);
  }

  /** Doesn't wait for the server. If it rejects the change, the member gets an error message. */
  protected _update(saving: Promise<unknown>, reported: string) {
    saving
      .then(
        () => this.reportSuccess(reported),
        () => this.tellFailure(),
      )
      .catch(error => Log.error(`The end of saving the ${this.analyticsPage} was not told`, error));
    this.dismissWrapper();
  }

  /** If a calculation fails, the amount stays as it was. Only the latest of several running ones counts. */
  private async calculate(entry: Entry) {
    if (entry === '') return this.setValueAbsolute('');
    if (entry === null || entry === undefined) return;

    const counts = this.calculations.startLatest();
    try {
      const amount = await this._calculateValueAbsolute(entry);
      if (counts()) this.setValueAbsolute(amount, true);
    } catch (error) {
      Log.log(`The ${this.analyticsPage} was not calculated`, error);
    }
  }

  private async tellFailure() {
    const {notices} = await import('@/navigation/notices');
    notices.error(`Oops... failed to save ${this.analyticsPage}`);
  }

  private async reportSuccess(reported: string) {
    const {QNAnalyticsController} = await import('@/core/QNAnalyticsController');
    const page = this.analyticsPage;
    QNAnalyticsController.newTrackWithProperties('success', this._updateEventName, {
      page,
      [this._updatePropName]: reported,
    });
  }
}
