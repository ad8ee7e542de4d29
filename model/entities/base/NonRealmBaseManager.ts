/*
 * Keeps the entities of one model in a map by id, and creates, updates or deletes them as server
 * records arrive. If a record's id is already held, that entity is updated in place, so references
 * to it stay valid; otherwise the class from `getModelWrapper` creates one and `store` adds it.
 * The map belongs to a shared registry and is fetched at first use, because a subclass sets its
 * model name after the base constructor has run. Queries return new arrays, but with the live
 * entities in them.
 */
import {transaction} from 'mobx';
import type {Entity} from './Entity';
import {NonRealmModelRegistry} from './NonRealmModelRegistry';
import type {RawRecord} from './RawRecord';

type Id = string | null | undefined;
type Filter<E> = (entity: E) => boolean;

export type EntityClass<E extends Entity> = {
  createEntity(raw: RawRecord): E | null | undefined;
  updateEntity(entity: E, raw: RawRecord): E;
};

/**
 * A subclass has to override `getModelWrapper`, because the version here throws as soon as an
 * entity must be created or updated.
 */
export abstract class NonRealmBaseManager<E extends Entity & {id?: string}> {
  abstract readonly MODEL_NAME: string;
  private entities?: Map<string, E>;

  getModelWrapper(): EntityClass<E> {
    throw new Error('must supply model, getModelWrapper');
  }

  getModelName() {
    return this.MODEL_NAME;
  }

  getFilteredEntities(filter?: Filter<E>, sortKey?: keyof E, isAscending?: boolean) {
    return this._getFiltered(filter, this.getAllEntities(sortKey, isAscending));
  }

  /** Includes the entities that are marked as deleted. */
  getFilteredAll(filter?: Filter<E>, sortKey?: keyof E, isAscending?: boolean) {
    return this._getFiltered(filter, sorted([...this._getEntities().values()], sortKey, isAscending));
  }

  _getFiltered(filter: Filter<E> | undefined, entities: E[]) {
    return filter ? entities.filter(filter) : entities;
  }

  _getEntities() {
    // Can be kept for good, since the registry clears a model by emptying this same map. Managers
    // with equal model names would share their entities.
    this.entities ??= NonRealmModelRegistry.instance.getModel(this.getModelName()) as Map<string, E>;
    return this.entities;
  }

  getAllEntities(sortKey?: keyof E, isAscending = true) {
    return this.getFilteredAll(undefined, sortKey, isAscending).filter(entity => isMissing(entity.isEntityDeleted));
  }

  getById(id: Id) {
    return isMissing(id) ? undefined : this._getEntities().get(id);
  }

  deleteEntityById(id: Id) {
    if (!isMissing(id)) this._getEntities().delete(id);
  }

  deleteEntity(entity: E) {
    if (!entity.id) throw new Error('error deleteEntity, no entity id');
    this.deleteEntityById(entity.id);
  }

  deleteEntities(entities: readonly E[]) {
    for (const entity of entities) this.deleteEntityById(entity.id);
  }

  deleteAll() {
    NonRealmModelRegistry.instance.clearModel(this.getModelName());
  }

  /** Creates or updates one entity. Without `id`, uses the id in the record. */
  createOrUpdateEntityNew(id: Id, raw: RawRecord): E | undefined {
    // An empty `id` also falls back to the record.
    const key = id || rawId(raw);
    if (!key) return undefined;
    const held = this.getById(key);
    const model = this.getModelWrapper();
    if (!held) return this.store(model.createEntity(raw));
    const entity = model.updateEntity(held, raw);
    // If the record brought another id, the entity is stored under that one, too. Reading the id
    // doesn't convert the other fields.
    return entity.id === key ? entity : this.store(entity);
  }

  createOrUpdateEntitiesNew(raws: readonly RawRecord[]): E[] {
    // Observers run once after the whole list, not after each record. Records that gave no entity
    // are left out, so the result can be shorter than the input.
    return transaction(() => raws.map(raw => this.createOrUpdateEntityNew(undefined, raw)).filter(isThere));
  }

  /** For records without ids, which are only stored in their parent. */
  createOrUpdateEntityWithNoId(raw: RawRecord, held?: E | null) {
    return held ? held.updateFromRawData(raw) : this.getModelWrapper().createEntity(raw);
  }

  createOrUpdateEntitiesWithNoId(raws: readonly RawRecord[]) {
    return raws.map(raw => this.createOrUpdateEntityWithNoId(raw));
  }

  createEntityIfNeeded(id: Id, raw: RawRecord): E | undefined {
    // An existing entity is returned without applying the record.
    return this.getById(id) ?? this.store(this.getModelWrapper().createEntity(raw));
  }

  updateEntityIfExists(id: Id, raw: RawRecord): E | undefined {
    return this.store(this.getById(id)?.updateFromRawData(raw));
  }

  /** Replaces a list of entities. Entities that are missing in the new list are deleted. */
  updateEntities(raws: readonly RawRecord[], held: readonly E[] = this.getAllEntities()) {
    // If `a` and `b` are held and the records have the ids `a` and `c`, this deletes `b`.
    this.deleteEntities(this.getOrphanEntities(held, raws));
    return this.createOrUpdateEntitiesNew(raws);
  }

  updateProperties(entity: E, properties: Partial<E>) {
    // The assignment goes through the setters of the fields, and the transaction holds observers
    // back until all are set.
    transaction(() => Object.assign(entity, properties));
  }

  getOrphanEntities(held: readonly E[], raws: readonly RawRecord[]): E[] {
    const named = new Set(raws.map(raw => raw.id));
    // Each id is looked up again, so entities that are no longer stored drop out.
    return held
      .filter(({id}) => !named.has(id))
      .map(({id}) => this.getById(id))
      .filter(isThere);
  }

  private store(entity: E | null | undefined) {
    if (!entity) return undefined;
    // An entity without an id is still returned to the caller, but can't be found here later.
    if (entity.id) this._getEntities().set(entity.id, entity);
    return entity;
  }
}

const isMissing = (value: unknown): value is null | undefined => value === null || value === undefined;
const isThere = <T>(value: T | null | undefined): value is T => !isMissing(value);
const rawId = (raw: RawRecord) => (raw._id || raw.id) as string | undefined;

/** Returns a sorted copy. In ascending order, entities without the key come last. */
function sorted<E>(entities: E[], key: keyof E | undefined, isAscending = true) {
  // Returns the given array itself, in the order in which the ids were first stored.
  if (!key) return entities;
  // Set aside before sorting, because undefined is neither smaller nor larger than a number and
  // would make the comparison inconsistent.
  const last = entities.filter(entity => isMissing(entity[key]));
  const rest = entities.filter(entity => !isMissing(entity[key]));
  rest.sort((a, b) => (a[key] < b[key] ? -1 : Number(a[key] > b[key])));
  const ascending = [...rest, ...last];
  // Reversing everything puts the entities without a value first in descending order.
  return isAscending ? ascending : ascending.reverse();
}
