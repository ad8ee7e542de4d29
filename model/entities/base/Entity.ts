import {_isComputingDerivation, createAtom, type IAtom, transaction} from 'mobx';
import {FieldTable} from './FieldTable';
import {isSame} from './isSame';
import type {RawRecord} from './RawRecord';
import {Unread} from './Unread';

const NO_FIELDS = new FieldTable({});

/** One for each entity that somebody observes: the whole record is one observable. */
const atoms = new WeakMap<Entity, IAtom>();

/**
 * One record of the member's work. Updates change it in place, and an observer that read any of its fields redraws.
 * Most records are never read: an entity keeps what the server sent and lays it out for the first reader.
 */
export class Entity {
  private _values: Record<string, unknown> = {};
  private _unread?: RawRecord;

  /** The day on which the record was found deleted. Lists leave it out from then on. */
  get isEntityDeleted() {
    return this._values?.isEntityDeleted as string | null | undefined;
  }

  set isEntityDeleted(day) {
    this._write('isEntityDeleted', day);
  }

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
      let hasChanged = this._catchUp();
      if (this._fields.relate(raw, this._values)) hasChanged = true;
      this.relate(raw);
      this._unread = raw;

      const atom = atoms.get(this);
      if (atom && (this._catchUp() || hasChanged)) atom.reportChanged();
    });
    return this;
  }

  /** Copies another entity, or a record, into one that no manager keeps. */
  specialUpdate(source: this | RawRecord): this {
    this.updateFromRawData(source as RawRecord);
    this._catchUp(); // the source may change later
    return this;
  }

  /**
   * A plain copy, to be changed or sent: the entity itself holds more than its fields. Records that have managers of
   * their own stay out; those that lie within it are copied with it.
   */
  toRecord(): RawRecord {
    const values = this._fields.ownNames.map(name => [name, copied(this[name as keyof this])]);
    return Object.fromEntries(values.filter(([, value]) => value !== undefined));
  }

  /** Sets what an update means for records of other kinds. Runs at once. */
  protected relate(_raw: RawRecord) {}

  /** Sets the fields that follow from several keys, after the plain ones. Runs when somebody reads the record. */
  protected derive(_raw: RawRecord) {}

  protected get _fields() {
    return NO_FIELDS;
  }

  /** Lays out the last record, when nobody has read it yet; true when that changed a field. */
  protected _catchUp() {
    const raw = this._unread;
    if (!raw) return false;
    this._unread = undefined;
    const hasChanged = this._fields.copy(raw, this._values);
    this.derive(raw);
    return hasChanged;
  }

  protected _read(name: string) {
    if (name !== 'id') this._catchUp();
    if (_isComputingDerivation()) this._atom().reportObserved();
    const value = this._values?.[name];
    return value instanceof Unread ? value.read() : value;
  }

  protected _write(name: string, value: unknown) {
    this._catchUp();
    this._values ??= {}; // an object made from a plain record has none
    if (isSame(this._values[name], value)) return;
    this._values[name] = value;
    atoms.get(this)?.reportChanged();
  }

  private _atom() {
    let atom = atoms.get(this);
    if (!atom) {
      atom = createAtom(this.constructor.name, undefined, () => atoms.delete(this));
      atoms.set(this, atom);
    }
    return atom;
  }
}

function copied(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copied);
  return value instanceof Entity ? value.toRecord() : value;
}

type EntityConstructor<E extends Entity> = (new () => E) & {accepts(raw: RawRecord): boolean};
