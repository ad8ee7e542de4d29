import {action, makeObservable, observable, observableRef} from 'mobx';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {readAmount} from '@/core/common/readAmount';
import {Log} from '@/core/Log';
import {tellFailure} from '@/model/controllers/tellFailure';

type Value = string | boolean;
export type Edited = Record<string, Value>;

const AMOUNTS = ['quantity', 'pricePerUnit', 'basePrice', 'grandTotal'];
export const isAmount = (field: string) => AMOUNTS.includes(field);

/** Nothing when it is not what the field asks for: nobody sells less than nothing, and a payment has an amount. */
function entryOf(field: string, text: string) {
  const entry = text.trim();
  if (!entry) return field === 'grandTotal' ? undefined : '';
  if (!isAmount(field)) return entry;
  const amount = readAmount(entry);
  return amount === undefined || amount < 0 ? undefined : String(amount);
}

type Entity = {id: string};
type SendEdited = (edited: Edited, row: RowEdits) => Promise<unknown>;

/** What a member has changed on one card of a price list or a payment plan, until the server has it. */
export class RowEdits {
  /** Of the fields that were left, and not yet saved. */
  readonly changed = observable.map<string, Value>();
  /** Of the field in which the member is. */
  private readonly typed = new Map<string, string>();
  private saving?: Promise<boolean>;

  constructor(
    readonly entity: Entity,
    readonly screen: EditedRows,
    private readonly send: SendEdited,
  ) {
    makeObservable<RowEdits, 'forget'>(this, {keep: action, change: action, forget: action});
  }

  held(field: string): unknown {
    return this.changed.get(field) ?? (this.entity as Record<string, unknown>)[field];
  }

  textOf(field: string) {
    const value = this.held(field);
    return value || (field === 'quantity' && value === 0) ? String(value) : '';
  }

  type(field: string, text: string) {
    this.typed.set(field, text);
  }

  /** Takes what was typed, where it is new and makes sense. */
  keep() {
    for (const [field, text] of this.typed) {
      const entry = entryOf(field, text);
      if (entry !== undefined && entry !== this.textOf(field)) this.changed.set(field, entry);
    }
    this.typed.clear();
  }

  change(field: string, value: Value) {
    this.changed.set(field, value);
    return this.save();
  }

  /** Resolves with whether the server has everything. What changes during a save goes with the next one. */
  save(): Promise<boolean> {
    this.keep();
    if (!this.changed.size) return Promise.resolve(true);
    this.saving ??= this.sendAll();
    return this.saving;
  }

  private async sendAll() {
    try {
      while (this.changed.size) {
        const edited = Object.fromEntries(this.changed);
        await this.send(edited, this);
        this.forget(edited);
      }
      void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
      return true;
    } catch (error) {
      Log.log('A change of a row was not saved', error);
      if (!this.screen.isClosing) tellFailure(error, 'Oops... failed to save the latest change');
      return false;
    } finally {
      this.saving = undefined;
    }
  }

  private forget(sent: Edited) {
    for (const [field, value] of Object.entries(sent)) {
      if (this.changed.get(field) === value) this.changed.delete(field);
    }
  }
}

/** The cards of one screen. They keep what was typed also while they are out of sight. */
export class EditedRows {
  private readonly rows = new Map<string, RowEdits>();
  /** The card in which the member types. */
  focused?: RowEdits = undefined;
  /** A tap that stops a moving list must not open a field. */
  isMoving = false;
  /** Then the screen itself tells what could not be saved. */
  isClosing = false;

  constructor() {
    makeObservable(this, {focused: observableRef, isMoving: observable, focus: action, move: action});
  }

  of(entity: Entity, send: SendEdited) {
    const row = this.rows.get(entity.id) ?? new RowEdits(entity, this, send);
    this.rows.set(entity.id, row);
    return row;
  }

  focus(row?: RowEdits) {
    this.focused = row;
  }

  move(isMoving: boolean) {
    this.isMoving = isMoving;
  }

  /** Of what was deleted nothing is left to be saved. */
  drop(ids: readonly string[]) {
    for (const id of ids) this.rows.delete(id);
  }

  async save() {
    const answers = await Promise.all([...this.rows.values()].map(row => row.save()));
    return answers.every(Boolean);
  }
}
