/*
 * Checks the list of recent places after more choices than it holds, one of them made twice.
 */
import {expect, test} from 'vitest';
import {PreferencesStore} from './PreferencesStore';

test('the member can choose from the five latest places, and each is listed once', () => {
  const store = new PreferencesStore();
  // F pushes out A, then the second C moves to the front without pushing out B.
  for (const city of ['A', 'B', 'C', 'D', 'E', 'F', 'C']) store.addIsoLocation({id: city, city, state: 'CA'});

  const names = store.getUserLocations(true).map(({description}) => description);
  expect(names).toEqual(['All Locations', 'C, CA', 'F, CA', 'E, CA', 'D, CA', 'B, CA']);
  expect(store.getLastSetLocation('iso')?.name).toBe('C');
});
