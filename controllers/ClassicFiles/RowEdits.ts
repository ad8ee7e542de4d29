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
/** Each of them says something only beside the others. */
const isOfPrice = (field: string) => isAmount(field) || field === 'unit';

/** Nothing when it is not what the field asks for: nobody sells less than nothing, and a payment has an amount. */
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

/** What a member has changed on one card of a price list or a payment plan, until the server has it. */
export class RowEdits {
  /** Of the fields that were left, and not yet saved. */
  readonly changed = observable.map<string, Value>();
  /** Of the field in which the member is. */
  private readonly typed = new Map<string, string>();
  private known: RowDraft['known'] = {};
  /** While it is on its way. */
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
   * Brings back what the app could not save before it ended. A field that a colleague has changed since stays theirs,
   * and so does the whole price: ten hours at 45 must not become ten at 500.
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

  /** What was typed, where it is new and makes sense. */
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

  /** Nothing of it is to be saved any more. */
  giveUp() {
    this.typed.clear();
    this.changed.clear();
    this.keepDraft();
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

  /** The server may have it from now on, whether it answers or not. */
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

/** After that time no further card is begun on a dead line: each would take its minute. */
const GIVE_UP_AFTER_MS = 10_000;

/** The cards of one screen. They keep what was typed also while they are out of sight. */
export class EditedRows {
  private readonly rows = new Map<string, RowEdits>();
  private readonly drafts: Record<string, RowDraft>;
  /** The card in which the member types. */
  focused?: RowEdits = undefined;
  /** A tap that stops a moving list must not open a field. */
  isMoving = false;
  /** Then the screen itself tells what could not be saved. */
  isClosing = false;
  /** The last save got no answer at all. */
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

  /** Of what was deleted nothing is left to be saved. */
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

  /** While the list stays open all are sent at once: what the member does next, such as marking as paid, comes after. */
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
