/*
 * Tests the text made from a profile's place, and updates with partial profiles.
 */
import {expect, test} from 'vitest';
import {NonRealmLocation} from './NonRealmLocation';

// City and state together win over the ready-made text, which wins over a single part. With
// nothing to show, the result is null.
test.each([
  {network: {city: 'Austin', state: {value: 'TX'}, city_state: 'Austin area'}, text: 'Austin, TX'},
  {network: {city: 'Austin', city_state: 'Austin area'}, text: 'Austin area'},
  {network: {state: {value: 'TX'}}, text: 'TX'},
  {network: {state: {}}, text: null},
  {network: undefined, text: null},
])('$network is shown as "$text"', ({network, text}) => {
  expect(new NonRealmLocation({_id: 'u1', network}).getLocationStr()).toBe(text);
});

test('a later profile does not change fields that it does not contain', () => {
  const place = new NonRealmLocation({_id: 'u1', network: {city: 'Oakland', coordinates: [-122.4, 0]}});
  // The empty city must not replace Oakland, while the new state is added. The latitude 0 must
  // also survive as a real coordinate.
  NonRealmLocation.updateLocation(place, {city: '', state: {value: 'CA'}});
  NonRealmLocation.updateLocation(place, undefined);

  expect(place.getLocationFormatted()).toEqual({
    description: 'Oakland, CA',
    structured_formatting: {main_text: 'Oakland'},
    terms: ['', 'CA'],
    state: {value: 'CA'},
    geometry: {location: {lat: 0, lng: -122.4}},
  });
  expect(place.id).toBe('u1');
});
