/*
 * Checks how a written draft becomes the data of a new post, and when a post to all locations is
 * refused because of its tags.
 */
import {expect, test} from 'vitest';
import {BUDGET} from '@/constants/DomainConstants/BUDGET';
import {tagOfType} from '@/controllers/Community/creativeTags';
import {isTooWide, newPostOf} from './newPostOf';

/**
 * The spaces, the line break and the unequal coordinates are there on purpose, to make missing
 * trimming or a swapped order visible.
 */
const written = {
  lookingFor: ' A second photographer ',
  tags: [tagOfType('photographer')],
  type: 'paid_opportunity',
  description: ' Ten hours\n',
  address: {name: 'Napa, CA, USA', location: {lat: 38.3, lng: -122.3}},
  selectBudgetType: BUDGET[0],
};

test('a new post is sent without spaces at both ends of its texts, and with the longitude first', () => {
  expect(newPostOf(written)).toEqual({
    lookingFor: 'A second photographer',
    vendorTypes: ['photographer'],
    description: 'Ten hours',
    location: 'Napa, CA, USA',
    coordinates: [-122.3, 38.3],
    opportunityType: 'paid_opportunity',
    min: 0,
    max: 100,
  });
});

test('the highest budget has no maximum, and only paid work has a budget', () => {
  // This relies on BUDGET being sorted with the highest budget last.
  const selectBudgetType = BUDGET[BUDGET.length - 1];
  expect(newPostOf({...written, selectBudgetType})).toMatchObject({min: 5000});
  // toMatchObject ignores extra properties, so the missing maximum needs a check of its own.
  expect(newPostOf({...written, selectBudgetType})).not.toHaveProperty('max');
  expect(newPostOf({...written, type: 'collaboration'})).not.toHaveProperty('min');
});

// The counts 5 and 6 lie on both sides of the limit.
test.each([
  ['All Locations', 0, true],
  ['All Locations', 5, false],
  ['All Locations', 6, true],
  ['Napa, CA, USA', 0, false],
])('a member who posts to %s with %i tags has to change the tags first: %s', (name, count, result) =>
  expect(isTooWide({name}, count)).toBe(result),
);
