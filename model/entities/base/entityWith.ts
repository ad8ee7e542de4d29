import {Entity} from './Entity';
import {FieldTable} from './FieldTable';
import type {Field} from './fields';
import type {RawRecord} from './RawRecord';

// biome-ignore lint/suspicious/noExplicitAny: fields of any type
type AnyFields = Record<string, Field<any>>;
type Values<F extends AnyFields> = {-readonly [K in keyof F]: F[K] extends Field<infer T> ? T : never};

/** Creates the base class of an entity: `class NonRealmAccount extends entityWith({id: always<string>()}) {}`. */
export function entityWith<F extends AnyFields, E extends Entity = Entity>(fields: F, Base = Entity as EntityClass<E>) {
  const table = new FieldTable(fields);
  class WithFields extends (Base as typeof Entity) {
    protected get _fields() {
      return table;
    }
  }

  for (const [name, {initially}] of Object.entries(fields)) {
    Object.defineProperty(WithFields.prototype, name, {
      enumerable: true,
      configurable: true,
      get(this: WithFields) {
        const value = this._read(name);
        return value === undefined ? initially : value;
      },
      set(this: WithFields, value: unknown) {
        this._write(name, value);
      },
    });
  }

  return WithFields as unknown as EntityClass<E & Values<F>>;
}

type Statics = Pick<typeof Entity, 'accepts' | 'createEntity' | 'updateEntity'>;
type EntityClass<E> = Statics & (new (raw?: RawRecord) => E);

/** The base of a class that uses fields which only its subclass defines. */
export const entityFor = <F extends AnyFields>() => Entity as unknown as EntityClass<Entity & Values<F>>;
