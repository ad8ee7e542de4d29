import {action, makeObservable, observable, observableRef} from 'mobx';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {parseAmount} from '@/core/common/parseAmount';
import {createSessionCheck} from '@/core/createSessionCheck';
import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {type RowDraft, rowDrafts} from './rowDrafts';

type Value = string | boolean;
export type Edited = Record<string, Value>;

const AMOUNTS = ['quantity', 'pricePerUnit', 'basePrice', 'grandTotal'];
export const isAmount = (field: string) => AMOUNTS.includes(field);
/** Quantity, price and unit belong together. A draft restores all of them or none. */
const isOfPrice = (field: string) => isAmount(field) || field === 'unit';

/** Returns `undefined` for an invalid entry: a negative amount, no number, or a payment without an amount. */
function entryOf(field: string, text: string) {
  const entry = text.trim();
  if (!entry) return field === 'grandTotal' ? undefined : '';
  if (!isAmount(field)) return entry;
  const amount = parseAmount(entry);
  return amount === undefined || amount < 0 ? undefined : String(amount);
}

const textFrom = (field: string, value: unknown) =>
  value || (field === 'quantity' && value === 0) ? String(value) : '';

type Entity = {id: string};
type SendEdited = (edited: Edited, row: RowEdits) => Promise<unknown>;

export class RowEdits {
  /** The unsaved values of fields that the member has left. */
  readonly changed = observable.map<string, Value>();
  /** The text of the field in which the member is typing. */
  private readonly typed = new Map<string, string>();
  private known: RowDraft['known'] = {};
  saving?: Promise<boolean>;
  private readonly isMemberHere = createSessionCheck();

  constructor(
    readonly entity: Entity,
    readonly screen: EditedRows,
    private readonly send: SendEdited,
    draft?: RowDraft,
  ) {
    makeObservable<RowEdits, 'forget'>(this, {keep: action, change: action, forget: action, giveUp: action});
    if (draft) this.restore(draft);
  }

  /**
   * Restores changes that were not saved before the app was closed. Skips fields that a colleague has changed since. If
   * one of them belongs to the price, skips the whole price: 10 hours at $45 must not become 10 hours at $500.
   */
  private restore({edits, known}: RowDraft) {
    const isSaved = (field: string) => this.storedText(field) === textFrom(field, edits[field]);
    const isTheirs = (field: string) => !isSaved(field) && !known[field]?.includes(this.storedText(field));
    const fields = Object.keys(edits);
    const isPriceTheirs = fields.some(field => isOfPrice(field) && isTheirs(field));
    for (const field of fields) {
      if (isSaved(field) || isTheirs(field) || (isPriceTheirs && isOfPrice(field))) continue;
      this.changed.set(field, edits[field]);
      this.known[field] = known[field];
    }
    if (this.changed.size < fields.length) this.keepDraft();
  }

  private keepDraft() {
    if (!this.isMemberHere()) return;
    const {fileId} = this.screen;
    const edits = {...Object.fromEntries(this.changed), ...this.entries()};
    const fields = Object.keys(edits);
    this.known = Object.fromEntries(fields.map(field => [field, this.known[field] ?? [this.storedText(field)]]));
    if (fields.length) rowDrafts.keep(fileId, this.entity.id, {edits, known: this.known});
    else rowDrafts.forget(fileId, this.entity.id);
  }

  private stored(field: string) {
    return (this.entity as Record<string, unknown>)[field];
  }

  private storedText(field: string) {
    return textFrom(field, this.stored(field));
  }

  held(field: string): unknown {
    return this.changed.get(field) ?? this.stored(field);
  }

  textOf(field: string) {
    return textFrom(field, this.held(field));
  }

  type(field: string, text: string) {
    this.typed.set(field, text);
    this.keepDraft();
  }

  private entries() {
    const entries: Edited = {};
    for (const [field, text] of this.typed) {
      const entry = entryOf(field, text);
      if (entry !== undefined && entry !== this.textOf(field)) entries[field] = entry;
    }
    return entries;
  }

  keep() {
    for (const [field, entry] of Object.entries(this.entries())) this.changed.set(field, entry);
    this.typed.clear();
  }

  change(field: string, value: Value) {
    this.changed.set(field, value);
    this.keepDraft();
    return this.save();
  }

  giveUp() {
    this.typed.clear();
    this.changed.clear();
    this.keepDraft();
  }

  /** Resolves to true if everything is saved. Changes made during a request are sent by the next request. */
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
        this.noteSent(edited);
        await this.send(edited, this);
        this.screen.isLineDead = false;
        this.forget(edited);
      }
      void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
      return true;
    } catch (error) {
      Log.log('A change of a row was not saved', error);
      this.screen.isLineDead = errorDetails(error).code === undefined;
      if (!this.screen.isClosing) notifyFailure(error, 'Oops... failed to save the latest change');
      return false;
    } finally {
      this.saving = undefined;
    }
  }

  /** If the response gets lost, the member's own change must not be mistaken for a colleague's. */
  private noteSent(edited: Edited) {
    for (const [field, value] of Object.entries(edited)) {
      const known = this.known[field] ?? [this.storedText(field)];
      this.known[field] = [...new Set([...known, textFrom(field, value)])];
    }
    this.keepDraft();
  }

  private forget(sent: Edited) {
    for (const [field, value] of Object.entries(sent)) {
      if (this.changed.get(field) === value) this.changed.delete(field);
    }
    this.keepDraft();
  }
}

/** Without a connection, each card would wait a minute for its timeout. After this time, no further card is sent. */
const GIVE_UP_AFTER_MS = 10_000;

/** The cards of one screen. They keep typed text even while they are scrolled out of view. */
export class EditedRows {
  private readonly rows = new Map<string, RowEdits>();
  private readonly drafts: Record<string, RowDraft>;
  focused?: RowEdits = undefined;
  /** The list is scrolling: a tap that stops it must not open a field. */
  isMoving = false;
  /** The screen is closing. It reports unsaved changes itself, so the cards show no errors. */
  isClosing = false;
  /** The last request got no response. */
  isLineDead = false;

  constructor(readonly fileId: string) {
    this.drafts = rowDrafts.read(fileId);
    makeObservable(this, {focused: observableRef, isMoving: observable, focus: action, move: action});
  }

  of(entity: Entity, send: SendEdited, canEdit = true) {
    const draft = canEdit ? this.drafts[entity.id] : undefined;
    const row = this.rows.get(entity.id) ?? new RowEdits(entity, this, send, draft);
    this.rows.set(entity.id, row);
    return row;
  }

  focus(row?: RowEdits) {
    this.focused = row;
  }

  move(isMoving: boolean) {
    this.isMoving = isMoving;
  }

  drop(ids: readonly string[]) {
    for (const id of ids) {
      this.rows.get(id)?.giveUp();
      this.rows.delete(id);
      delete this.drafts[id];
    }
  }

  giveUp() {
    for (const row of this.rows.values()) row.giveUp();
  }

  /** All requests join the file's queue at once, so that the member's next action runs after them. */
  async save() {
    if (!this.isClosing) return (await Promise.all([...this.rows.values()].map(row => row.save()))).every(Boolean);
    const latest = Date.now() + GIVE_UP_AFTER_MS;
    let isSaved = true;
    for (const row of this.rows.values()) {
      row.keep();
      const isInVain = row.changed.size > 0 && !row.saving && this.isLineDead && Date.now() > latest;
      isSaved = !isInVain && (await row.save()) && isSaved;
    }
    return isSaved;
  }
}
