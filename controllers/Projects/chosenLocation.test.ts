/*
 * Pins how an address is split into city, state and country: two parts leave the country empty,
 * and a single part gives undefined instead of a location.
 */
import {expect, test} from 'vitest';
import {chosenLocation} from './chosenLocation';

test.each([
  ['Austin, TX, USA', ['Austin', 'TX', 'USA']],
  ['Austin, TX', ['Austin', 'TX', '']],
  ['1 Main St, Austin, TX, USA', ['1 Main St', 'Austin', 'TX']],
  ['Austin', undefined],
])('the address "%s" has the parts %j', (address, parts) => {
  const chosen = chosenLocation({address, location: {latitude: 30.3, longitude: -97.7}});
  expect(chosen && [chosen.city, chosen.state, chosen.country]).toEqual(parts);
});
