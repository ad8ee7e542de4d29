/*
 * Tests how entities and their manager treat server records, using a small sample entity whose
 * fields follow different update rules. Records go in through `upsert`; a second record with the
 * same id changes the same object, and reading its fields shows what was taken over. The manager
 * is a singleton and its entities live in a shared registry, which is emptied before each test so
 * that ids such as `v1` can be used again.
 */
import {autorun, observable} from 'mobx';
import {beforeEach, describe, expect, test, vi} from 'vitest';
import {EntityDeserializer} from './EntityDeserializer';
import {entityWith} from './entityWith';
import {always, many, whenBoolean, whenNotNull, whenPresent, whenTruthy} from './fields';
import {NonRealmBaseManager} from './NonRealmBaseManager';
import {NonRealmModelRegistry} from './NonRealmModelRegistry';
import type {RawRecord} from './RawRecord';
import type {StoreView} from './StoreView';

/**
 * Counts the conversions. The count continues across tests until `mockClear` resets it.
 */
const parse = vi.fn((text: string) => new Date(text));

/**
 * The manager of `halls` is passed as a function because `VenueManager` is defined further down
 * and doesn't exist yet when this class is created.
 */
class Venue extends entityWith({
  id: always<string>(),
  name: whenTruthy<string>({from: 'venueName'}),
  note: whenPresent<string | null>(),
  seats: whenNotNull<number>(),
  isOpen: whenBoolean(),
  openedAt: whenTruthy({as: parse}),
  city: whenTruthy<string>({from: 'address.cityName'}),
  halls: many<Venue>(() => VenueManager.instance),
}) {
  /**
   * Checked when an entity is created, not when a held one is updated. A rejected record makes
   * `createEntity` return null, so nothing is stored.
   */
  static accepts(raw: RawRecord) {
    return raw.kind !== 'unknown';
  }

  getLabel() {
    return `${this.name}, ${this.city}`;
  }
}

class VenueManager extends NonRealmBaseManager<Venue> {
  static readonly instance = new VenueManager();
  readonly MODEL_NAME = 'Venue';

  getModelWrapper() {
    return Venue;
  }
}

const venues = VenueManager.instance;
/**
 * The cast hides that the result is undefined for a record that has no id or is rejected on
 * creation.
 */
const upsert = (raw: RawRecord) => venues.createOrUpdateEntityNew(undefined, raw) as Venue;

// The manager holds on to its map after the first use. This works because `clearAll` empties the
// maps and doesn't replace them.
beforeEach(() => NonRealmModelRegistry.instance.clearAll());

describe('what an update changes', () => {
  test.each([
    {sent: {venue_name: 'Mill'}, field: 'name', value: 'Mill'},
    {sent: {venueName: 'Mill'}, field: 'name', value: 'Mill'},
    {sent: {venue_name: ''}, field: 'name', value: 'Barn'},
    {sent: {note: null}, field: 'note', value: null},
    {sent: {seats: 0}, field: 'seats', value: 0},
    {sent: {seats: null}, field: 'seats', value: 80},
    {sent: {is_open: false}, field: 'isOpen', value: false},
    {sent: {is_open: null}, field: 'isOpen', value: true},
    {sent: {address: {city_name: 'Ulm'}}, field: 'city', value: 'Ulm'},
    {sent: {address: null}, field: 'city', value: 'Bonn'},
    {sent: {}, field: 'note', value: 'by the river'},
  ])('after $sent, $field is $value', ({sent, field, value}) => {
    // Gives each tested field a value first, so that a refused update (the old value stays) can be
    // told from a field that was never set.
    const venue = upsert({
      _id: 'v1',
      venue_name: 'Barn',
      note: 'by the river',
      seats: 80,
      is_open: true,
      address: {city_name: 'Bonn'},
    });

    // Checks identity, not equality: an update must change the held object, because other code may
    // keep a reference to it.
    expect(upsert({_id: 'v1', ...sent})).toBe(venue);

    expect(venue[field as keyof Venue]).toBe(value);
  });

  test('a value is converted only once, and not before it is read', () => {
    parse.mockClear();
    const venue = upsert({_id: 'v1', opened_at: '2030-05-01T10:00:00Z'});
    // The second update first turns the earlier data into an unconverted value. When the new data
    // is read, its source text is equal, so that value is kept and `parse` runs once for both
    // updates.
    upsert({_id: 'v1', opened_at: '2030-05-01T10:00:00Z'});
    expect(parse).not.toHaveBeenCalled();

    expect(venue.openedAt).toEqual(new Date('2030-05-01T10:00:00Z'));
    // Two conversions would give two different `Date` objects, so `toBe` shows that the first
    // result is kept.
    expect(venue.openedAt).toBe(venue.openedAt);
    expect(parse).toHaveBeenCalledTimes(1);
  });

  test('nested records are stored separately, and stay there after their parent has removed them', () => {
    // The hall without an id can't be stored and is left out of the list. The other one is stored
    // during the update itself, before `halls` is read.
    const venue = upsert({_id: 'v1', halls: [{_id: 'h1', venue_name: 'Red'}, {venue_name: 'without id'}]});
    expect(venue.halls).toEqual([venues.getById('h1')]);

    // An empty list is truthy, so it replaces the old one. This changes the field of the parent
    // and deletes nothing from the manager.
    upsert({_id: 'v1', halls: []});
    expect(venue.halls).toEqual([]);
    expect(venues.getById('h1')?.name).toBe('Red');
  });
});

test('an observer runs once for each update that changes its entity, and not for an equal response', () => {
  const venue = upsert({_id: 'v1', venue_name: 'Barn', address: {city_name: 'Bonn'}});
  const drawn: string[] = [];
  // Runs once immediately, which gives the first entry. The label reads two fields, but both
  // report to the same atom.
  const stop = autorun(() => drawn.push(venue.getLabel()));

  // Of these three updates, just the first leads to a new entry, although it changes two fields.
  // The second brings equal values, and the third belongs to an entity that the observer hasn't
  // read.
  upsert({_id: 'v1', venue_name: 'Mill', address: {city_name: 'Ulm'}});
  upsert({_id: 'v1', venue_name: 'Mill', address: {city_name: 'Ulm'}});
  upsert({_id: 'v2', venue_name: 'Tower'});
  venue.name = 'Old mill';
  stop();

  expect(drawn).toEqual(['Barn, Bonn', 'Mill, Ulm', 'Old mill, Ulm']);
});

test('a plain record gets the methods of its entity and does not become an entity', () => {
  const record = observable({id: 'v1', name: 'Barn', city: 'Bonn'});
  const view = EntityDeserializer.deserialize(Venue, record);
  expect(view.getLabel()).toBe('Barn, Bonn');
  // The record has no `seats`, so the getter of the entity class runs on an object without
  // `_values` and must cope with that.
  expect(view.seats).toBeUndefined();

  // The view took over the accessors of the observable record, so writing to the view changes the
  // record.
  view.name = 'Mill';
  expect(record.name).toBe('Mill');
});

test('TypeScript does not accept server records, entities and views in place of each other', () => {
  // These functions do nothing when run. The test is in the type checker, which reports an
  // expected error that doesn't occur.
  const takesRaw = (_: RawRecord) => {};
  const takesEntity = (_: Venue) => {};
  const takesView = (_: StoreView<Venue>) => {};
  const entity = new Venue();
  const view = EntityDeserializer.deserialize(Venue, {});

  // @ts-expect-error
  takesRaw(entity);
  // @ts-expect-error
  takesRaw(view);
  // @ts-expect-error
  takesEntity({} as RawRecord);
  // @ts-expect-error
  takesEntity(view);
  // @ts-expect-error
  takesView({} as RawRecord);
  // @ts-expect-error
  takesView(entity);
});

describe('a manager', () => {
  const ids = (entities: Venue[]) => entities.map(({id}) => id).join(' ');

  test('leaves out records without an id and records that the entity class rejects', () => {
    const stored = venues.createOrUpdateEntitiesNew([{venue_name: 'x'}, {_id: 'v1', kind: 'unknown'}, {id: 'v2'}]);
    expect(ids(stored)).toBe('v2');
    expect(ids(venues.getAllEntities())).toBe('v2');
  });

  test('sorts by a field, with entities without a value last', () => {
    // The numbers are compared as numbers: 2, 9, 10. As texts, 10 would come first.
    venues.createOrUpdateEntitiesNew([{_id: 'a'}, {_id: 'b', seats: 9}, {_id: 'c', seats: 10}, {_id: 'd', seats: 2}]);
    expect(ids(venues.getAllEntities('seats'))).toBe('d b c a');
    // Descending order reverses the whole list, so `a`, which has no seats, moves to the front.
    expect(ids(venues.getAllEntities('seats', false))).toBe('a c b d');
  });

  test('finds an entity that is marked as deleted only by its id', () => {
    venues.createOrUpdateEntitiesNew([{_id: 'a', is_open: true}, {_id: 'b'}]);
    // This record has no `is_open`, so the entity stays open and the filter below can still match
    // it.
    upsert({_id: 'a'}).isEntityDeleted = '2030-05-01';
    const isOpen = (venue: Venue) => venue.isOpen === true;

    expect(ids(venues.getAllEntities())).toBe('b');
    expect(ids(venues.getFilteredEntities(isOpen))).toBe('');
    expect(ids(venues.getFilteredAll(isOpen))).toBe('a');
    expect(venues.getById('a')).toBeDefined();
  });

  test('deletes the entities that are missing in a new list', () => {
    const [a] = venues.createOrUpdateEntitiesNew([{id: 'a'}, {id: 'b'}]);
    // `b` is missing in the new list and is deleted, `a` is updated in place and `c` is created.
    venues.updateEntities([{id: 'a'}, {id: 'c'}]);
    expect(ids(venues.getAllEntities())).toBe('a c');
    expect(venues.getById('a')).toBe(a);

    // With an empty list of held entities there is nothing to delete, so `d` is simply added.
    venues.updateEntities([{id: 'd'}], []);
    expect(ids(venues.getAllEntities())).toBe('a c d');
  });

  test('updates or creates an entity only if that was requested', () => {
    const venue = upsert({_id: 'a', seats: 5});
    expect(venues.createEntityIfNeeded('a', {_id: 'a', seats: 6})).toBe(venue);
    // The existing entity is returned as it is, and the 6 in the record is ignored.
    expect(venue.seats).toBe(5);
    expect(venues.updateEntityIfExists('b', {_id: 'b'})).toBeUndefined();
    // Deleting an unknown id does nothing, whereas an entity without an id throws.
    venues.deleteEntityById('b');
    expect(() => venues.deleteEntity(new Venue())).toThrow('error deleteEntity, no entity id');
    venues.deleteEntity(venue);
    expect(ids(venues.getAllEntities())).toBe('');
  });
});
