import {_isComputingDerivation, createAtom, type IAtom, transaction} from 'mobx';
import {FieldTable} from './FieldTable';
import {isSame} from './isSame';
import type {RawRecord} from './RawRecord';
import {Unread} from './Unread';

const NO_FIELDS = new FieldTable({});

/** The MobX atoms of the entities that are being observed. An entity has only one atom for all its fields. */
const atoms = new WeakMap<Entity, IAtom>();

/**
 * A record from the server. Updates change it in place, and observers that have read any of its fields render again.
 * Most records are never read, so an entity keeps the data of the server, and only converts it when a field is read.
 */
export class Entity {
  private _values: Record<string, unknown> = {};
  private _unread?: RawRecord;

  /** The day on which the app found out that the record was deleted. Lists leave out deleted records. */
  get isEntityDeleted() {
    return this._values?.isEntityDeleted as string | null | undefined;
  }

  set isEntityDeleted(day) {
    this._write('isEntityDeleted', day);
  }

  constructor(raw?: RawRecord) {
    if (raw) this.updateFromRawData(raw);
  }

  /** Returns false for a record that has too little data to be stored. */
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

  /** Copies an entity or a record into this entity, which isn't stored by any manager. */
  specialUpdate(source: this | RawRecord): this {
    this.updateFromRawData(source as RawRecord);
    this._catchUp(); // converts the values now, because the source may change later
    return this;
  }

  /**
   * Returns the fields as a plain object, to change or send them. `{...entity}` doesn't work, because it contains none
   * of the fields. Entities that have their own managers are left out; other entities within this one are copied, too.
   */
  toRecord(): RawRecord {
    const values = this._fields.ownNames.map(name => [name, copied(this[name as keyof this])]);
    return Object.fromEntries(values.filter(([, value]) => value !== undefined));
  }

  /** Updates the related entities. Runs immediately at each update. */
  protected relate(_raw: RawRecord) {}

  /**
   * Sets the fields that depend on several keys of the record, after all other fields. Runs when the entity is read.
   */
  protected derive(_raw: RawRecord) {}

  protected get _fields() {
    return NO_FIELDS;
  }

  /** Converts the data of the last update, unless that has already happened. Returns whether a field has changed. */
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
    this._values ??= {}; // objects of `EntityDeserializer` don't have it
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
