import {_isComputingDerivation, createAtom, type IAtom, transaction} from 'mobx';
import {FieldTable} from './FieldTable';
import type {RawRecord} from './RawRecord';
import {Unread} from './Unread';

const NO_FIELDS = new FieldTable({});

/**
 * One record of the member's work. Updates change it in place, and an observer that read any of its fields redraws.
 * The whole record is one observable, and only records that somebody observes have it.
 */
export class Entity {
  /** The day on which the record was found deleted. Lists leave it out from then on. */
  isEntityDeleted?: string | null;

  private _values: Record<string, unknown> = {};
  private _atom?: IAtom;

  constructor(raw?: RawRecord) {
    if (raw) this.updateFromRawData(raw);
  }

  /** False refuses a record that says too little to be stored. */
  static accepts(_raw: RawRecord) {
    return true;
  }

  static createEntity<E extends Entity>(this: EntityConstructor<E>, raw: RawRecord): E | null {
    return this.accepts(raw) ? new this().updateFromRawData(raw) : null;
  }

  static updateEntity<E extends Entity>(this: EntityConstructor<E>, entity: E, raw: RawRecord): E {
    return entity.updateFromRawData(raw);
  }

  updateFromRawData(raw: RawRecord): this {
    transaction(() => {
      if (this._fields.copy(raw, this._values)) this._atom?.reportChanged();
      this.derive(raw);
    });
    return this;
  }

  /** Sets the fields that follow from several keys, after the plain ones. */
  protected derive(_raw: RawRecord) {}

  protected get _fields() {
    return NO_FIELDS;
  }

  protected _read(name: string) {
    if (_isComputingDerivation()) {
      this._atom ??= createAtom(this.constructor.name);
      this._atom.reportObserved();
    }
    const value = this._values?.[name];
    return value instanceof Unread ? value.read() : value;
  }

  protected _write(name: string, value: unknown) {
    this._values ??= {}; // an object made from a plain record has none
    if (this._values[name] === value) return;
    this._values[name] = value;
    this._atom?.reportChanged();
  }
}

type EntityConstructor<E extends Entity> = (new () => E) & {accepts(raw: RawRecord): boolean};
